#pragma once

#include "engine/reflection/Describe.hpp"

namespace Presentation {

// Effects that are asked for by name.
enum class EffectName {
    MoneyWithPoof = 0,
    Poof = 1,
    SmallBuildCloud = 2,
    BigBuildCloud = 3,
    Confetti = 4,
    ConfettiOnce = 5,
    ConfettiCircle = 6,
    Explosion = 7,
    ChestWinPoof = 8,
    ChestWinCoins = 9,
    ChestLosePoof = 10,
    ChestLoseCoal = 11,
    EnergyBonusPoof = 12,
    EventPoof = 13,
    MoveMetaFirework = 14,
    EnergyCardBonus = 15,
    BuildDestroySmoke = 16,
    ChestWinEnergy = 17,
    MoneyWithPoofFast = 18,
    SafeOpen = 19,
    MegaSafeMoney = 20,
    PoofShining = 21,
    DuckHuntPartyFirework = 22,
    BombEffect = 23,
    MiniSlotEnergyAndCoins = 24,
    MiniSlotEnergy = 25,
    MiniSlotCoins = 26,
    HighBuildCloud = 27,
    WideBuildCloud = 28,
    SuccessBuildingEffect = 29,
    AutoBattleMergeEffect = 30,
    AutoBattleSwordAttackEffect = 31,
    AutoBattleSwordComboAttackEffect = 32,
    AutoBattleDoubleSwordsComboAttackEffect = 33,
    BrokenBuildSmoke = 34,
    TournamentProgressBarRewardEffect = 35,
    EventButtonCompleteEffect = 36,
    CompleteFlashEffect = 37,
    EventButtonCompleteCircleEffect = 38
};
BOOST_DESCRIBE_ENUM(EffectName, MoneyWithPoof, Poof, SmallBuildCloud, BigBuildCloud, Confetti, ConfettiOnce,
                    ConfettiCircle, Explosion, ChestWinPoof, ChestWinCoins, ChestLosePoof, ChestLoseCoal,
                    EnergyBonusPoof, EventPoof, MoveMetaFirework, EnergyCardBonus, BuildDestroySmoke,
                    ChestWinEnergy, MoneyWithPoofFast, SafeOpen, MegaSafeMoney, PoofShining,
                    DuckHuntPartyFirework, BombEffect, MiniSlotEnergyAndCoins, MiniSlotEnergy, MiniSlotCoins,
                    HighBuildCloud, WideBuildCloud, SuccessBuildingEffect, AutoBattleMergeEffect,
                    AutoBattleSwordAttackEffect, AutoBattleSwordComboAttackEffect,
                    AutoBattleDoubleSwordsComboAttackEffect, BrokenBuildSmoke,
                    TournamentProgressBarRewardEffect, EventButtonCompleteEffect, CompleteFlashEffect,
                    EventButtonCompleteCircleEffect)

}
