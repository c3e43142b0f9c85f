#pragma once

#include "features/autobattle/battle/AutoBattleCards.hpp"
#include "features/autobattle/battle/AutoBattleEnemiesConfiguration.hpp"
#include "features/autobattle/battle/AutoBattleSaveData.hpp"

#include <optional>

namespace Features::AutoBattle {

// A card in its slot.
struct AutoBattleDealtCard {
    AutoBattleCardType Type{};
    int Slot = 0;
};

// What one monster has taken.
struct AutoBattleHit {
    AutoBattleEnemySaveData Enemy; // as it is afterwards
    std::int64_t Damage = 0;
    Rewards::SharedReward Reward; // what a dying one leaves behind, if anything
};

// The answer of one monster whose rage was full.
struct AutoBattleEnemyAttack {
    int Position = 0; // of the attacker
    ScenarioAttackType Scenario{};
    std::vector<int> BlockedSlots;
    int SplashSlot = 0; // where a splash goes down; what grows from it may miss this slot
    std::vector<AutoBattleEnemySaveData> Summoned;
};

// All that one tap on the deck brings. It is decided and saved before the player sees any of it.
struct AutoBattleTurn {
    std::vector<AutoBattleDealtCard> Cards;
    std::optional<CombinationAttackCardsType> Combination; // of three equal cards
    std::int64_t CoinsPerCard = 0;                         // or of the whole combination
    std::int64_t AllDamage = 0;
    std::vector<AutoBattleHit> Hits;
    std::optional<AutoBattleEnemyAttack> Attack;
};

}
