#pragma once

#include "engine/reflection/Describe.hpp"

namespace Rewards {

// How a give-out reveals its rewards.
enum class SpawnType { Default = 0, Chest = 1 };
BOOST_DESCRIBE_ENUM(SpawnType, Default, Chest)

}
