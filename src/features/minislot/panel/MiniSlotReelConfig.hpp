#pragma once

#include "engine/drawing/Sprite.hpp"
#include "features/minislot/rules/MiniSlotReward.hpp"

#include <map>

namespace Features::MiniSlot {

// The reel runs a little too far, and back.
struct MiniSlotStop {
    int Symbols = 1; // that pass meanwhile
    float Length = 0;
    float Duration = 0, BackDuration = 0;
};
BOOST_DESCRIBE_STRUCT(MiniSlotStop, (), (Symbols, Length, Duration, BackDuration))

// How the reel looks and turns. Lengths are canvas units, times seconds.
struct MiniSlotReelConfig {
    static constexpr const char* FileName = "minislot/Reel";

    std::map<MiniSlotRewardType, engine::SpriteHandle> RewardSprites;
    std::map<MiniSlotRewardType, engine::SpriteHandle> BlurRewardSprites; // while it turns
    float SymbolDistance = 260;
    float NeighbourScale = 0.84f;
    // Of a spin, each with so many symbols that pass.
    int MinimumTurns = 4, MaximumTurns = 7;
    int SymbolsOfTurn = 5;
    float TurnDuration = 0.2f;
    // It draws back before it starts.
    float JerkLength = 46, JerkDuration = 0.12f;
    MiniSlotStop Stop{1, 40, 0.2f, 0.12f};
    // While a bar stands above these steps: then the last symbols come slowly.
    MiniSlotStop BonusStop{4, 110, 1.1f, 0.25f};
    int ThresholdMoneyBonus = 2, ThresholdEnergyBonus = 3;
};
BOOST_DESCRIBE_STRUCT(MiniSlotReelConfig, (),
                      (RewardSprites, BlurRewardSprites, SymbolDistance, NeighbourScale, MinimumTurns,
                       MaximumTurns, SymbolsOfTurn, TurnDuration, JerkLength, JerkDuration, Stop, BonusStop,
                       ThresholdMoneyBonus, ThresholdEnergyBonus))

}
