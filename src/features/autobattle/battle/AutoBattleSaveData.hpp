#pragma once

#include "features/shop/ProductAmountedSaveData.hpp"
#include "rewards/model/RewardBase.hpp"

#include <algorithm>

namespace Features::AutoBattle {

// A monster on the board.
struct AutoBattleEnemySaveData {
    std::int64_t Health = 0, MaxHealth = 0;
    double ReceivedDamage = 0; // since its last attack: its rage
    bool IsDead = false;       // the dead leave the board at once; older records may still hold some
    std::string MonsterName;
    int Position = 0; // among the places of the level; nobody else stands there
    int AttackTargetsCount = 0;
    int DamageOfActivateAttack = 0;

    double DamageToAttack() const { return std::max(1, DamageOfActivateAttack); }
    // From 0 to 1. Who needs no damage is full of it from the start.
    double Rage() const {
        return DamageOfActivateAttack < 1 ? 1 : std::clamp(ReceivedDamage / DamageToAttack(), 0.0, 1.0);
    }
};
BOOST_DESCRIBE_STRUCT(AutoBattleEnemySaveData, (),
                      (Health, MaxHealth, ReceivedDamage, IsDead, MonsterName, Position, AttackTargetsCount,
                       DamageOfActivateAttack))

// The whole battle at one moment. It is stored in one piece, so what it holds always fits together.
struct AutoBattleSaveData {
    int LevelIndex = 0;
    int IndexRewardBlocker = 0; // how many blockers the player has torn away since he came in
    std::vector<AutoBattleEnemySaveData> EnemiesSaveData;
    Rewards::RewardsList BagRewards;
    std::vector<int> BlockersIndexes; // the card slots that are blocked, in the order in which that happened
    bool IsFinish = false;
    std::string AutoBattleID;      // the run that it belongs to
    bool IsLevelWon = false;       // and its reward is still to be given
    int Turn = 0;                  // of the run
    int Bet = 0;                   // what the last turn costs, until it is paid
    int Bags = 0;                  // that were given out
    Rewards::RewardsList GivenOut; // the last of them, until it has reached the queue

    bool IsBlocked(int slot) const { return std::ranges::count(BlockersIndexes, slot) > 0; }
};
BOOST_DESCRIBE_STRUCT(AutoBattleSaveData, (),
                      (LevelIndex, IndexRewardBlocker, EnemiesSaveData, BagRewards, BlockersIndexes, IsFinish,
                       AutoBattleID, IsLevelWon, Turn, Bet, Bags, GivenOut))

struct AutoBattleStorageData {
    AutoBattle::AutoBattleSaveData AutoBattleSaveData;
    std::vector<Shop::ProductAmountedSaveData> MiniShopProductsData;
};
BOOST_DESCRIBE_STRUCT(AutoBattleStorageData, (), (AutoBattleSaveData, MiniShopProductsData))
inline const std::string& RunOf(const AutoBattleStorageData& data) {
    return data.AutoBattleSaveData.AutoBattleID;
}

}
