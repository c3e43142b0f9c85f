#pragma once

#include "features/minigames/bets/BetPayment.hpp"
#include "features/minislot/rules/MiniSlotMultiplySpinService.hpp"
#include "features/minislot/rules/MiniSlotRandomRewardService.hpp"

namespace Features::MiniSlot {

// A spin, as it is to be shown.
struct MiniSlotSpin {
    MiniSlotReward Reward;
    std::vector<MiniSlotRewardType> Reel; // where it stops, from the top
    // The steps of the bars before it.
    int MultiplierCoins = 0, MultiplierEnergy = 0;
    bool WasBonusGame = false;
};

// Plays a whole spin at once: its symbol and all that comes of it.
class MiniSlotSpinService final : public MiniGames::BetPayment {
public:
    // In the bonus game all spins are free.
    bool CanSpin() const { return Record().IsBonusGame || _multiplySpinService->CanRotate(); }
    bool HasPendingWin() const { return Record().CurrentMoneyPlayer > 0 || Record().CurrentEnergyPlayer > 0; }

    MiniSlotSpin Play();
    // Of the last spin. False when the server has refused it: then the machine is as it was before.
    const engine::Task<bool>& Payment() const { return _payment; }

    // As a joker does. A bet that the balance doesn't pay becomes lower.
    void TakeWin();
    // The free spins that are left, for a player whose run is over.
    void FinishBonusGame();

private:
    MiniSlotSaveData& Record() const { return _dataService->SaveData(); }
    MiniSlotReward Draw();
    std::vector<MiniSlotRewardType> ReelAround(MiniSlotRewardType result) const;
    void Win(const MiniSlotReward& reward, int bet);
    Bet OpenBet() const override;
    void SetPaid() override { Record().SpinPrice = 0; }
    engine::Task<> SaveBet() override { return _dataService->Save(); }

    engine::Task<bool> _payment;
    engine::Config<MiniSlotRewardConfiguration> _rewardConfiguration;
    engine::Inject<MiniSlotRuntimeDataService> _dataService;
    engine::Inject<MiniSlotMultiplySpinService> _multiplySpinService;
    engine::Inject<MiniSlotRandomRewardService> _randomRewardService;
    engine::Inject<MiniSlotResultLockerService> _resultLockerService;
    engine::Inject<Kingdom::IBiomeService> _biomeService;
    engine::Inject<Rewards::Wallet> _wallet;
};

}
