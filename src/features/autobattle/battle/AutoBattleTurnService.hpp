#pragma once

#include "features/autobattle/battle/AutoBattleCombinationDropper.hpp"
#include "features/autobattle/battle/AutoBattleEnemyAttackService.hpp"
#include "features/autobattle/battle/AutoBattleMultiplySpinService.hpp"
#include "features/autobattle/battle/RoundStatisticCalculator.hpp"
#include "features/minigames/bets/BetPayment.hpp"

namespace Features::AutoBattle {

// Plays a whole turn at once: the cards, what they do, and what the monsters answer.
class AutoBattleTurnService final : public MiniGames::BetPayment {
public:
    bool CanPay() const { return _wallet->FoldCurrency >= _multiplySpinService->CurrentValue(); }
    bool HasFreeSlot() const { return !_placeHolders->FreeSlots().empty(); }
    bool CanAttack() const { return CanPay() && HasFreeSlot(); }

    AutoBattleTurn Play();
    // Of the last turn. False when the server has refused it: then the battle is as it was before the turn.
    const engine::Task<bool>& Payment() const { return _payment; }

private:
    void Deal(AutoBattleTurn& turn);
    void GiveDamageEnemies(AutoBattleTurn& turn);
    AutoBattleHit Hit(AutoBattleEnemySaveData& enemy, std::int64_t damage);
    AutoBattleEnemyType KindOf(const AutoBattleEnemySaveData& enemy) const;
    Bet OpenBet() const override;
    void SetPaid() override { _saveLoadService->Battle().Bet = 0; }
    engine::Task<> SaveBet() override { return _saveLoadService->Save(); }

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
