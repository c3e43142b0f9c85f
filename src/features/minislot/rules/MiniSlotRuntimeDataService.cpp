#include "features/minislot/rules/MiniSlotRuntimeDataService.hpp"

#include <fmt/format.h>

namespace Features::MiniSlot {

void MiniSlotRuntimeDataService::TakeWin() {
    _saveData.EnergyReward += std::exchange(_saveData.CurrentEnergyPlayer, 0);
    _saveData.MultiplierEnergy = 0;
    TakeCoins();
}

void MiniSlotRuntimeDataService::TakeCoins() {
    _saveData.MoneyReward += std::exchange(_saveData.CurrentMoneyPlayer, 0);
    _saveData.MultiplierCoins = 0;
    _saveData.IsBetFixed = _saveData.CurrentEnergyPlayer > 0; // which still grows
    if (std::exchange(_saveData.IsBonusGame, false))
        _saveData.MiniSlotRewardTypes.clear(); // as a new machine has them
}

Rewards::RewardsList MiniSlotRuntimeDataService::GiveOut() {
    if (_saveData.MoneyReward < 1 && _saveData.EnergyReward < 1)
        return {};
    _saveData.Giveout = {_saveData.Giveout.Number + 1, std::exchange(_saveData.MoneyReward, 0),
                         std::exchange(_saveData.EnergyReward, 0)};
    Save();
    return FinishGiveout();
}

void MiniSlotRuntimeDataService::GiveOutAll() {
    TakeWin();
    GiveOut();
}

Rewards::RewardsList MiniSlotRuntimeDataService::FinishGiveout() {
    MiniSlotGiveout& giveout = _saveData.Giveout;
    Rewards::RewardsList rewards;
    if (giveout.Money > 0)
        rewards.push_back(std::make_shared<Rewards::MoneyReward>(giveout.Money));
    if (giveout.Energy > 0)
        rewards.push_back(std::make_shared<Rewards::EnergyReward>(giveout.Energy));
    if (rewards.empty())
        return rewards;
    auto reason = Foundation::MetaDataCreator::Create("Mini Slot", "pack");
    reason.CallId = fmt::format("slot {} pack {}", _saveData.ID, giveout.Number);
    _giveoutRewardsService->AddReward(rewards, reason);
    giveout.Money = giveout.Energy = 0;
    Save();
    return rewards;
}

void MiniSlotRuntimeDataService::ReadSave(const MiniSlotStorageData* data) {
    _saveData = data ? data->MiniSlotSaveData : MiniSlotSaveData();
    // The bars may have become shorter meanwhile.
    _saveData.MultiplierCoins = std::clamp(_saveData.MultiplierCoins, 0, MaxCoinsMultiplier());
    _saveData.MultiplierEnergy = std::clamp(_saveData.MultiplierEnergy, 0, MaxEnergyMultiplier());
    // A reel with a symbol that is gone stands as a new machine's.
    std::erase_if(_saveData.MiniSlotRewardTypes,
                  [](MiniSlotRewardType symbol) { return !engine::IsDefined(symbol); });
    _saveData.IsBonusGame |= _saveData.MultiplierCoins == MaxCoinsMultiplier();
    _saveData.IsBetFixed |= _saveData.CurrentMoneyPlayer > 0 || _saveData.CurrentEnergyPlayer > 0;
}

}
