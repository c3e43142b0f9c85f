#include "features/rewardpacks/RewardPackService.hpp"

#include "foundation/values/CurrentTime.hpp"

namespace Features::RewardPacks {

using Foundation::CurrentTime;

Rewards::SharedReward RewardPackService::Get(const std::string& gameContentId) const {
    if (_claim.id == gameContentId && _claim.DateTime == CurrentTime::Now().Date())
        return nullptr;
    return _rewardFactory->CreateReward(_rewardPackData.Type, _rewardPackData.Value);
}

engine::Task<> RewardPackService::ConfirmRewardPack(std::string gameContentId) {
    _claim = {std::move(gameContentId), CurrentTime::Now().Date()};
    return _saveLoadService->Save();
}

}
