#pragma once

#include "engine/base/Event.hpp"
#include "features/autobattle/battle/AutoBattleLevelService.hpp"
#include "features/minigames/bets/BetText.hpp"
#include "rewards/wallet/Wallet.hpp"

namespace Features::AutoBattle {

// The bet: what a turn costs in fold currency, and by what it multiplies damage and coins.
class AutoBattleMultiplySpinService final : public engine::Object {
public:
    // Each visit begins with the lowest bet.
    void Initialize() { SetStep(0); }
    int CurrentValue() const { return Steps().BetOf(_index); }
    std::string Text() const {
        return MiniGames::BetText(CurrentValue(), Steps().Rows(), Balance(), "icons/swords");
    }
    // To the next bet that the balance reaches, and from the highest back to the lowest.
    void IncrementValue() { SetStep(Steps().StepUp(_index, Balance())); }
    // Lowers a bet that the balance can no longer pay.
    void UpdateValue() { SetStep(Steps().Fit(_index, Balance())); }
    // The highest that the balance reaches, unless that is one of the lowest two.
    bool IsMaxLevel() const { return Steps().IsMaxBet(_index, Balance()); }
    engine::Event<>& Changed() { return _changed; }

private:
    const MiniGames::BetSteps& Steps() const { return *_levelService->Location().Multipliers; }
    std::int64_t Balance() const { return _wallet->FoldCurrency.Balance.Value(); }
    void SetStep(int step) {
        _index = step;
        _changed.Raise();
    }

    int _index = 0;
    engine::Event<> _changed;
    engine::Inject<AutoBattleLevelService> _levelService;
    engine::Inject<Rewards::Wallet> _wallet;
};

}
