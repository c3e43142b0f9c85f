/*
 * Lets the bar be set up, emptied and redrawn, either towards a given count out of a maximum or
 * without naming them, so that the implementation must know the numbers.
 */
#pragma once

#include "engine/tasks/Task.hpp"

namespace Features::EventBar {

// The bar that fills with an event's points.
class IPointsBarCounter {
public:
    virtual ~IPointsBarCounter() = default;
    virtual void Init() = 0;
    virtual void ResetFillBar() = 0;
    virtual engine::Task<> UpdateView(int to, int max, float duration) = 0;
    virtual engine::Task<> UpdateView(float duration) = 0;
    virtual engine::Task<> UpdateForce() = 0;
};

}
