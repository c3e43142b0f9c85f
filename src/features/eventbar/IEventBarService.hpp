/*
 * Gives access to the event's points, the index of its reward step, and two settings: the
 * multiplier and the display duration. Changes to points and index return tasks, so a caller that
 * needs them finished must await them. ResolveHearthPointsCountToAdd is const and returns a
 * number; adding it is a separate call of AddHeartPoints.
 */
#pragma once

#include "engine/tasks/Task.hpp"
#include "features/globalevents/EventCalendarData.hpp"

namespace Features::EventBar {

// Keeps the points that marked cards bring.
class IEventBarService {
public:
    virtual ~IEventBarService() = default;
    virtual int EventProgressCounter() const = 0;
    virtual int EventProgressRewardIndex() const = 0;
    // Seconds.
    virtual float UIUpdateDuration() const = 0;
    virtual void SetUIUpdateDuration(float duration) = 0;
    virtual float MultiplierPoints() const = 0;
    virtual void SetMultiplierPoints(float multiplier) = 0;
    virtual engine::Task<> AddHeartPoints(int count) = 0;
    virtual engine::Task<> ResetHearthPoints() = 0;
    virtual engine::Task<> SetRewardIndex(int index) = 0;
    virtual engine::Task<> SetHearthPoints(int count) = 0;
    // For a hand with so many marked cards, before the bet.
    virtual int ResolveHearthPointsCountToAdd(int cardsCount) const = 0;
    virtual engine::Task<> Initialize(Features::GlobalEvents::EventCalendarData calendarData,
                                      float multiplier) = 0;
    virtual engine::Task<> Save() = 0;
};

}
