#include "features/rewardpacks/RewardPackService.hpp"

#include "foundation/values/CurrentTime.hpp"

namespace Features::RewardPacks {

using Foundation::CurrentTime;

Rewards::SharedReward RewardPackService::Get(const std::string& gameContentId) const {
    if (_claim.id == gameContentId && _claim.DateTime == CurrentTime::Now().Date())
        return nullptr;
    Rewards::SharedReward reward = _rewardFactory->CreateReward(_rewardPackData.Type, _rewardPackData.Value);
    _biomeMultiplierService->MultiplyGameRewards(reward);
    return reward;
}

engine::Task<> RewardPackService::ConfirmRewardPack(std::string gameContentId) {
    _claim = {std::move(gameContentId), CurrentTime::Now().Date()};
    return _saveLoadService->Save();
}

}
