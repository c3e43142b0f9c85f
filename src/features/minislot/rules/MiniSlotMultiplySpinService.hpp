#pragma once

#include "engine/base/Event.hpp"
#include "features/minigames/bets/BetText.hpp"
#include "features/minislot/rules/MiniSlotRuntimeDataService.hpp"
#include "rewards/wallet/Wallet.hpp"

namespace Features::MiniSlot {

// The bet: what a spin costs in fold currency, and by what its win is multiplied.
class MiniSlotMultiplySpinService final : public engine::Object {
public:
    engine::Event<> OnUpdateValue;

    // As it was saved, though the table may have changed since.
    int CurrentValue() const {
        const int saved = Record().CurrentSpinMultiplier;
        return saved > 0 ? saved : Steps().BetOf(Record().IndexSpinMultiplier);
    }
    std::string Text() const {
        return MiniGames::BetText(CurrentValue(), Steps().Rows(), Balance(), "icons/swords");
    }
    bool CanRotate() const { return _wallet->FoldCurrency >= CurrentValue(); }
    // Whether the balance pays this bet or a lower one.
    bool CanRotateLower() const {
        return Balance() >= Steps().BetOf(Steps().Fit(Record().IndexSpinMultiplier, Balance()));
    }
    // By a win that grows with it.
    bool IsHeld() const { return Record().IsBetFixed || Record().IsBonusGame; }
    bool IsMaxBet() const { return Steps().IsMaxBet(Record().IndexSpinMultiplier, Balance()); }

    // To the next bet that the balance reaches, and from the highest back to the lowest.
    void IncrementValue() { SetStep(Steps().StepUp(Record().IndexSpinMultiplier, Balance())); }
    // Lowers a bet that the balance can no longer pay.
    void UpdateValue() { SetStep(Steps().Fit(Record().IndexSpinMultiplier, Balance())); }

private:
    MiniSlotSaveData& Record() const { return _dataService->SaveData(); }
    const MiniGames::BetSteps& Steps() const { return *_dataService->Tables().Multipliers; }
    std::int64_t Balance() const { return _wallet->FoldCurrency.Balance.Value(); }
    void SetStep(int step) {
        Record().IndexSpinMultiplier = step;
        Record().CurrentSpinMultiplier = Steps().BetOf(step);
        OnUpdateValue.Raise();
    }

    engine::Inject<MiniSlotRuntimeDataService> _dataService;
    engine::Inject<Rewards::Wallet> _wallet;
};

}
