#pragma once

#include "engine/base/Event.hpp"
#include "features/autobattle/battle/AutoBattleLevelService.hpp"
#include "rewards/wallet/Wallet.hpp"

namespace Features::AutoBattle {

// The bet: what a turn costs in fold currency, and by what it multiplies damage and coins.
class AutoBattleMultiplySpinService final : public engine::Object {
public:
    // Each visit begins with the lowest bet.
    void Initialize();
    int CurrentValue() const;
    // To the next bet that the balance reaches, and from the highest back to the lowest.
    void IncrementValue();
    // Lowers a bet that the balance can no longer pay.
    void UpdateValue();
    // The highest that the balance reaches, unless that is one of the lowest two.
    bool IsMaxLevel() const;
    engine::Event<>& Changed() { return _changed; }

private:
    static constexpr int MaxBetIndexCanEnable = 2;

    const std::vector<AutoBattleMultipliersData>& Steps() const {
        return _levelService->Location().Multipliers->Rows();
    }
    bool IsReached(int step) const { return _wallet->FoldCurrency >= Steps()[step].Threshold; }
    int MaxBetIndex() const;

    int _index = 0;
    engine::Event<> _changed;
    engine::Inject<AutoBattleLevelService> _levelService;
    engine::Inject<Rewards::Wallet> _wallet;
};

}
