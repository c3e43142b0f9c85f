#include "features/minislot/rules/MiniSlotSpinService.hpp"

#include "foundation/collections/CollectionExtensions.hpp"

#include <fmt/format.h>

namespace Features::MiniSlot {

using namespace engine;
using enum MiniSlotRewardType;

MiniSlotSpin MiniSlotSpinService::Play() {
    const MiniSlotSaveData before = Record();
    const MiniSlotReward reward = Draw();
    const MiniSlotSpin spin{.Reward = reward,
                            .Reel = ReelAround(reward.Type),
                            .MultiplierCoins = before.MultiplierCoins,
                            .MultiplierEnergy = before.MultiplierEnergy,
                            .WasBonusGame = before.IsBonusGame};
    ++Record().Spin;
    Record().SpinPrice = before.IsBonusGame ? 0 : _multiplySpinService->CurrentValue();
    Record().MiniSlotRewardTypes = spin.Reel;
    Win(spin.Reward, _multiplySpinService->CurrentValue());
    _payment = PayBet([this, before] {
        const auto spin = Record().Spin;
        Record() = before;
        Record().Spin = spin;
    });
    return spin;
}

void MiniSlotSpinService::FinishBonusGame() {
    constexpr int mostSpins = 100; // a table may lack the joker that ends it
    for (int spin = 0; spin < mostSpins && Record().IsBonusGame; ++spin)
        Win(Draw(), _multiplySpinService->CurrentValue());
}

MiniSlotReward MiniSlotSpinService::Draw() {
    _resultLockerService->NextTurn();
    const MiniSlotRewardType type = Record().IsBonusGame ? _randomRewardService->GetRandomBonusIndex()
                                                         : _randomRewardService->GetRandomRewardIndex();
    return {type, _dataService->Tables().Rewards->CountOf(_biomeService->GetCurrentKingdomLevel(), type)};
}

std::vector<MiniSlotRewardType> MiniSlotSpinService::ReelAround(MiniSlotRewardType result) const {
    std::vector neighbours{Coin, Energy, Joker};
    if (Record().IsBonusGame)
        neighbours = {Coin, result == GoldJoker ? Coin : GoldJoker};
    else
        std::erase(neighbours, result);
    const MiniSlotRewardType top = Foundation::CollectionExtensions::ExtractRandom(neighbours);
    return {top, result, Foundation::CollectionExtensions::ExtractRandom(neighbours)};
}

void MiniSlotSpinService::Win(const MiniSlotReward& reward, int bet) {
    MiniSlotSaveData& record = Record();
    if (reward.Type == Joker)
        return _dataService->TakeWin();
    if (reward.Type == GoldJoker)
        return _dataService->TakeCoins();
    const bool isCoin = reward.Type == Coin;
    const auto& multipliers =
        isCoin ? _rewardConfiguration->CoinsMultipliers : _rewardConfiguration->EnergyMultipliers;
    int& step = isCoin ? record.MultiplierCoins : record.MultiplierEnergy;
    step = std::min(step + 1, int(multipliers.size()));
    (isCoin ? record.CurrentMoneyPlayer : record.CurrentEnergyPlayer) +=
        reward.Count * multipliers[std::size_t(step - 1)] * bet;
    record.IsBetFixed = true;
    if (record.MultiplierCoins < _dataService->MaxCoinsMultiplier() || record.IsBonusGame)
        return;
    record.IsBonusGame = true;
    _resultLockerService->Lock(GoldJoker);
}

MiniGames::BetPayment::Bet MiniSlotSpinService::OpenBet() const {
    const MiniSlotSaveData& record = Record();
    auto reason = Foundation::MetaDataCreator::Create("Spin Activate", _wallet->FoldCurrency.Balance.Value());
    reason.CallId = fmt::format("slot {} spin {}", record.ID, record.Spin);
    return {_wallet->FoldCurrency, record.SpinPrice, reason};
}

void MiniSlotSpinService::TakeWin() {
    _dataService->TakeWin();
    _multiplySpinService->UpdateValue();
    _dataService->Save();
}

}
