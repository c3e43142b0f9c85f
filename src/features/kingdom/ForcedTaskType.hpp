#pragma once

#include "engine/reflection/Describe.hpp"

namespace Features::Kingdom {

// What waits until no building is at work and then has the building site for itself.
enum class ForcedTaskType { EndBiome = 0, KingdomAdvancement = 1, NotEnoughMoney = 2 };
BOOST_DESCRIBE_ENUM(ForcedTaskType, EndBiome, KingdomAdvancement, NotEnoughMoney)

}
