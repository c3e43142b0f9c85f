#include "features/rewardpacks/RewardPackService.hpp"

#include "foundation/values/CurrentTime.hpp"

#include <algorithm>

namespace Features::RewardPacks {

using Foundation::CurrentTime;

void RewardPackService::ReadSave(const RewardPackStorageData* data) {
    _data = data ? data->RewardPackSaveData : RewardPackSaveData();
    if (_data.Claims.empty() && _data.id)
        _data.Earlier.push_back(*_data.id);
    for (std::string& id : std::exchange(_data.Earlier, {}))
        _data.Claims.push_back({std::move(id), _data.DateTime});
}

Rewards::SharedReward RewardPackService::Get(const std::string& gameContentId) const {
    if (std::ranges::count(_data.Claims, RewardPackClaim{gameContentId, CurrentTime::Now().Date()}) > 0)
        return nullptr;
    Rewards::SharedReward reward = _rewardFactory->CreateReward(_rewardPackData.Type, _rewardPackData.Value);
    _biomeMultiplierService->MultiplyGameRewards(reward);
    return reward;
}

engine::Task<> RewardPackService::ConfirmRewardPack(std::string gameContentId) {
    constexpr std::size_t remembered = 10;
    _data.id = gameContentId;
    _data.DateTime = CurrentTime::Now().Date();
    _data.Claims.push_back({std::move(gameContentId), _data.DateTime});
    if (_data.Claims.size() > remembered)
        _data.Claims.erase(_data.Claims.begin());
    return _saveLoadService->Save();
}

}
