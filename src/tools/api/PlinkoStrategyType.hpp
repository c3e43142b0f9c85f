#pragma once

#include "engine/reflection/Describe.hpp"

namespace Tools {

// When a simulated run goes to drop balls.
enum class PlinkoStrategyType { None = 0, PlayWhenPointsExist = 1, PlayWhenEnergyEnd = 2 };
BOOST_DESCRIBE_ENUM(PlinkoStrategyType, None, PlayWhenPointsExist, PlayWhenEnergyEnd)

}
