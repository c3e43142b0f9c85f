#include "features/rewardpacks/RewardPackService.hpp"

#include "foundation/values/CurrentTime.hpp"

#include <algorithm>

namespace Features::RewardPacks {

using engine::DateTime;
using Foundation::CurrentTime;

Rewards::SharedReward RewardPackService::Get(const std::string& gameContentId) const {
    if (_claim.DateTime == CurrentTime::Now().Date() &&
        (_claim.id == gameContentId || std::ranges::count(_claim.Earlier, gameContentId) > 0))
        return nullptr;
    Rewards::SharedReward reward = _rewardFactory->CreateReward(_rewardPackData.Type, _rewardPackData.Value);
    _biomeMultiplierService->MultiplyGameRewards(reward);
    return reward;
}

engine::Task<> RewardPackService::ConfirmRewardPack(std::string gameContentId) {
    const DateTime today = CurrentTime::Now().Date();
    if (_claim.DateTime != today)
        _claim = {.DateTime = today};
    else if (_claim.id)
        _claim.Earlier.push_back(*_claim.id);
    _claim.id = std::move(gameContentId);
    return _saveLoadService->Save();
}

}
