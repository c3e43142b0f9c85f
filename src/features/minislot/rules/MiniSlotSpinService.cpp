#include "features/minislot/rules/MiniSlotSpinService.hpp"

#include "foundation/collections/CollectionExtensions.hpp"
#include "logging/Log.hpp"

#include <fmt/format.h>

namespace Features::MiniSlot {

using namespace engine;
using enum MiniSlotRewardType;

MiniSlotSpin MiniSlotSpinService::Play() {
    const MiniSlotSaveData before = Record();
    _resultLockerService->NextTurn();
    const MiniSlotRewardType type = before.IsBonusGame ? _randomRewardService->GetRandomBonusIndex()
                                                       : _randomRewardService->GetRandomRewardIndex();
    const MiniSlotSpin spin{.Reward = {type, _dataService->Tables().Rewards->CountOf(
                                                 _biomeService->GetCurrentKingdomLevel(), type)},
                            .Reel = ReelAround(type),
                            .MultiplierCoins = before.MultiplierCoins,
                            .MultiplierEnergy = before.MultiplierEnergy,
                            .WasBonusGame = before.IsBonusGame};
    ++Record().Spin;
    Record().SpinPrice = before.IsBonusGame ? 0 : _multiplySpinService->CurrentValue();
    Record().MiniSlotRewardTypes = spin.Reel;
    Win(spin.Reward, _multiplySpinService->CurrentValue());
    _payment = Pay(before);
    return spin;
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

Task<bool> MiniSlotSpinService::Pay(MiniSlotSaveData before) {
    _dataService->Save();
    try {
        co_await TakeBet();
        co_return true;
    } catch (const Rewards::WalletRefusedError&) {
        Log::MiniSlot::Warn("A spin was not paid for, so it doesn't count");
    }
    before.Spin = Record().Spin; // a number names one spin, also one that doesn't count
    Record() = std::move(before);
    _dataService->Save();
    co_return false;
}

Task<> MiniSlotSpinService::TakeBet() {
    const MiniSlotSaveData& record = Record();
    if (record.SpinPrice < 1)
        co_return;
    auto reason = Foundation::MetaDataCreator::Create("Spin Activate", _wallet->FoldCurrency.Balance.Value());
    reason.CallId = fmt::format("slot {} spin {}", record.ID, record.Spin);
    co_await _wallet->FoldCurrency.Sub(record.SpinPrice, reason);
    Record().SpinPrice = 0;
    _dataService->Save();
}

Task<> MiniSlotSpinService::SettleBet() {
    try {
        co_await TakeBet();
    } catch (const Rewards::WalletRefusedError&) {
        // spent elsewhere meanwhile
    }
}

void MiniSlotSpinService::TakeWin() {
    _dataService->TakeWin();
    _multiplySpinService->UpdateValue();
    _dataService->Save();
}

}
