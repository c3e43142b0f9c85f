#pragma once

#include "engine/reflection/Describe.hpp"

#include <cstdint>

namespace Rewards {

// The bonus mode that a game-mode reward opens.
enum class GameModeType : std::int32_t { DuckHunt, BiomeAttack, GatesRobbery, MiniSlot, None };
BOOST_DESCRIBE_ENUM(GameModeType, DuckHunt, BiomeAttack, GatesRobbery, MiniSlot, None)

}
