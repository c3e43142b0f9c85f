#pragma once

#include "engine/reflection/Describe.hpp"

namespace Features::Player {

// What is counted over the player's whole life.
enum class PlayerStatisticType {
    Buildings_Destroyed = 1,
    Doors_Opened = 2,
    Hunting_Prey = 3,
    Defend = 4,
    Building = 5,
    Play_Time = 6
};
BOOST_DESCRIBE_ENUM(PlayerStatisticType, Buildings_Destroyed, Doors_Opened, Hunting_Prey, Defend, Building,
                    Play_Time)

}
