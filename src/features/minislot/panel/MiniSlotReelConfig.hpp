#pragma once

#include "engine/drawing/Sprite.hpp"
#include "features/minislot/rules/MiniSlotReward.hpp"

#include <map>

namespace Features::MiniSlot {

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
    // It runs a little too far, and back.
    float StopLength = 40, StopDuration = 0.2f, StopBackDuration = 0.12f;
    // The same when a bar stands above these steps: then the last symbols come slowly.
    int ThresholdMoneyBonus = 2, ThresholdEnergyBonus = 2;
    float BonusStopLength = 110, BonusStopDuration = 1.1f, BonusStopBackDuration = 0.25f;
    int BonusStopSymbols = 4;
};
BOOST_DESCRIBE_STRUCT(MiniSlotReelConfig, (),
                      (RewardSprites, BlurRewardSprites, SymbolDistance, NeighbourScale, MinimumTurns,
                       MaximumTurns, SymbolsOfTurn, TurnDuration, JerkLength, JerkDuration, StopLength,
                       StopDuration, StopBackDuration, ThresholdMoneyBonus, ThresholdEnergyBonus,
                       BonusStopLength, BonusStopDuration, BonusStopBackDuration, BonusStopSymbols))

}
