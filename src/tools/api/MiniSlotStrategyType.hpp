#pragma once

#include "engine/reflection/Describe.hpp"

namespace Tools {

enum class MiniSlotStrategyType { None = 0, PlayWhenPointsExist = 1, PlayWhenEnergyEnd = 2 };
BOOST_DESCRIBE_ENUM(MiniSlotStrategyType, None, PlayWhenPointsExist, PlayWhenEnergyEnd)

}
