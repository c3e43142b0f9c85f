#pragma once

#include "engine/reflection/Describe.hpp"

namespace Tools {

// When the simulator leaves the table for a detour.
enum class BuildMetaStrategyType { None = 0, PlayWhenPointsExist = 1, PlayOnEnergyEnd = 2 };
BOOST_DESCRIBE_ENUM(BuildMetaStrategyType, None, PlayWhenPointsExist, PlayOnEnergyEnd)

}
