#pragma once

#include "engine/reflection/Describe.hpp"

#include <cstdint>

namespace Features::MiniSlot {

// The symbols of the reel. A joker takes what was won into safety; the golden one also ends the bonus game.
enum class MiniSlotRewardType { Coin = 0, Energy = 1, Joker = 2, GoldJoker = 3 };
BOOST_DESCRIBE_ENUM(MiniSlotRewardType, Coin, Energy, Joker, GoldJoker)

// What a spin has brought.
struct MiniSlotReward {
    MiniSlotRewardType Type{};
    std::int64_t Count = 0; // at the lowest bet
};

}
