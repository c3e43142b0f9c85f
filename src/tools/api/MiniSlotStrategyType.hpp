#pragma once

#include "engine/reflection/Describe.hpp"

namespace Tools {

// When a simulated run goes to the slot machine.
enum class MiniSlotStrategyType { None = 0, PlayWhenPointsExist = 1, PlayWhenEnergyEnd = 2 };
BOOST_DESCRIBE_ENUM(MiniSlotStrategyType, None, PlayWhenPointsExist, PlayWhenEnergyEnd)

}
