#pragma once

#include "engine/reflection/Describe.hpp"

namespace Features::EventBar {

// How likely a number of event cards is, and what it gives.
struct CardEventProbabilitiesData {
    // Whether the row is for players with luck.
    bool HasLucky = false;
    // The number of event cards in one hand.
    int Result = 0;
    int Reward = 0;
};
BOOST_DESCRIBE_STRUCT(CardEventProbabilitiesData, (), (HasLucky, Result, Reward))

}
