#include "features/kingdom/boom/KingdomBoomService.hpp"

#include <algorithm>
#include <numeric>

namespace Features::Kingdom {

using namespace engine;
using Rewards::SharedReward;

Task<> KingdomBoomService::StartRun(std::string id) {
    if (_data.Id == id)
        return {};
    // A kingdom that the last run has paid for may not have been left yet.
    _data = {.Id = std::move(id),
             .Kingdom = std::max(_biomeService->GetCurrentKingdomLevel(), _data.Kingdom)};
    return _saveLoadService->Save();
}

void KingdomBoomService::CreateRewards(const KingdomBoomRewardBundlesData& bundle) {
    _rewards.clear();
    for (const auto& [type, value] :
         {std::pair(bundle.Type_1, bundle.Value_1), std::pair(bundle.Type_2, bundle.Value_2),
          std::pair(bundle.Type_3, bundle.Value_3)})
        if (Rewards::IsChest(type))
            _rewards.push_back(_chestDataService->GetChestReward(type, _data.Kingdom));
        else if (type != Rewards::MainRewardType::None)
            if (SharedReward reward = _rewardFactory->CreateReward(type, value))
                _rewards.push_back(std::move(reward));
    _biomeMultiplierService->MultiplyGameRewards(_rewards, _data.Kingdom);
    MergeMoney();
}

void KingdomBoomService::MergeMoney() {
    const auto isMoney = [](const SharedReward& reward) {
        return std::dynamic_pointer_cast<Rewards::MoneyReward>(reward) != nullptr;
    };
    if (std::ranges::count_if(_rewards, isMoney) < 2)
        return;
    const std::int64_t sum = std::accumulate(
        _rewards.begin(), _rewards.end(), std::int64_t(0),
        [&](std::int64_t sum, const auto& reward) { return isMoney(reward) ? sum + reward->Value() : sum; });
    std::erase_if(_rewards, isMoney);
    _rewards.push_back(std::make_shared<Rewards::MoneyReward>(sum));
}

int KingdomBoomService::UnfinishedKingdom() const {
    const int own = _biomeService->GetCurrentKingdomLevel();
    return _upgradeStorage->AllMaxLevel() ? _biomeService->BiomesMap().NextAfter(own).value_or(own) : own;
}

Task<> KingdomBoomService::Claim() {
    auto reason = Foundation::MetaDataCreator::Create("KingdomBoom reward");
    reason.CallId = "boom " + _data.Id;
    _giveoutRewardsService->AddReward(_rewards, reason);
    _data.IsClaimed = true;
    _data.Kingdom = UnfinishedKingdom();
    return _saveLoadService->Save();
}

void KingdomBoomService::ReadSave(const KingdomBoomStorageData* data) {
    _data = data ? data->StorageData : KingdomBoomSaveData();
    if (_data.Kingdom < 1 || _data.Kingdom > UnfinishedKingdom()) // it can't have begun there
        _data.Kingdom = _biomeService->GetCurrentKingdomLevel();
}

Task<> KingdomBoomService::ConfirmOpenWindow() {
    if (std::exchange(_data.GameContentEntityNotifyData.FirstTimeOpenedWindow, true))
        return {};
    return _saveLoadService->Save();
}

}
