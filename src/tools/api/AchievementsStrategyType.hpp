#pragma once

#include "engine/reflection/Describe.hpp"

namespace Tools {

// When a simulated run claims achievements.
enum class AchievementsStrategyType { None = 0, PlayWhenPointsExist = 1, PlayOnEnergyEnd = 2 };
BOOST_DESCRIBE_ENUM(AchievementsStrategyType, None, PlayWhenPointsExist, PlayOnEnergyEnd)

}
