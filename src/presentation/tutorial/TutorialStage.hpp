#pragma once

#include "engine/reflection/Reflection.hpp"

namespace Presentation {

// Each thing that a new player is shown once.
enum class StageId {
    BuildMeta = 0,
    BlackJack = 1,
    BiomeAttack = 2,
    GatesRobbery = 4,
    DuckHunt = 5,
    BlackJackAutoRoll = 6,
    BlackJackNextDeck = 7,
    Plinko = 8,
    MiniSlotCore = 9,
    MiniSlotTakeWin = 10,
    BlackJackRules = 11,
    BlackJackDoubleShields = 12,
    BuildMetaStartGame = 13,
    BiomeAttackStage2 = 14,
    AutoBattleCore = 15,
    AutoBattleAttackBlocker = 16,
    BuildMetaCompleteBiome = 17,
    RewardCalendarTutorial = 18
};
BOOST_DESCRIBE_ENUM(StageId, BuildMeta, BlackJack, BiomeAttack, GatesRobbery, DuckHunt, BlackJackAutoRoll,
                    BlackJackNextDeck, Plinko, MiniSlotCore, MiniSlotTakeWin, BlackJackRules,
                    BlackJackDoubleShields, BuildMetaStartGame, BiomeAttackStage2, AutoBattleCore,
                    AutoBattleAttackBlocker, BuildMetaCompleteBiome, RewardCalendarTutorial)

struct TutorialStage {
    StageId Id{};
    bool IsCompleted = false;
};

}
