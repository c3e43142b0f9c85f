#pragma once

#include "features/autobattle/battle/AutoBattleCombinationDropper.hpp"
#include "features/autobattle/battle/AutoBattleEnemyAttackService.hpp"
#include "features/autobattle/battle/AutoBattleMultiplySpinService.hpp"
#include "features/autobattle/battle/RoundStatisticCalculator.hpp"

namespace Features::AutoBattle {

// Plays a whole turn at once: the cards, what they do, and what the monsters answer. Its result is stored
// before its bet is taken, and a bet that was not taken when the game ended is taken later, so neither is
// there without the other.
class AutoBattleTurnService final : public engine::Object {
public:
    bool CanPay() const { return _wallet->FoldCurrency >= _multiplySpinService->CurrentValue(); }
    bool HasFreeSlot() const { return !_placeHolders->FreeSlots().empty(); }
    bool CanAttack() const { return CanPay() && HasFreeSlot(); }

    AutoBattleTurn Play();
    // Of the last turn. False when the server has refused it: then the battle is as it was before the turn.
    const engine::Task<bool>& Payment() const { return _payment; }
    // Takes the bet of a turn after which the game has ended. Costs nothing when it was taken already.
    engine::Task<> SettleBet();

private:
    void Deal(AutoBattleTurn& turn);
    void GiveDamageEnemies(AutoBattleTurn& turn);
    AutoBattleHit Hit(AutoBattleEnemySaveData& enemy, std::int64_t damage);
    AutoBattleEnemyType KindOf(const AutoBattleEnemySaveData& enemy) const;
    engine::Task<bool> Pay(AutoBattleSaveData before);
    engine::Task<> TakeBet();

    engine::Task<bool> _payment;
    engine::Config<AutoBattleEnemiesConfiguration> _configuration;
    engine::Inject<AutoBattleSaveLoadService> _saveLoadService;
    engine::Inject<AutoBattleCombinationDropper> _combinationDropper;
    engine::Inject<RoundStatisticCalculator> _roundStatisticCalculator;
    engine::Inject<AutoBattleMultiplySpinService> _multiplySpinService;
    engine::Inject<AutoBattleEnemyAttackService> _enemyAttackService;
    engine::Inject<DisablePlaceHolderService> _placeHolders;
    engine::Inject<AutoBattleRewardGiver> _rewardGiver;
    engine::Inject<Rewards::Wallet> _wallet;
};

}
