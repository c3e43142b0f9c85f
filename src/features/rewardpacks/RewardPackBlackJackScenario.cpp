#include "features/rewardpacks/RewardPackBlackJackScenario.hpp"

namespace Features::RewardPacks {

engine::Task<> RewardPackBlackJackScenario::Apply(engine::CancellationToken) {
    _isGiven = true;
    _giveoutRewardsService->AddReward(_reward,
                                      Foundation::MetaDataCreator::Create("RewardPack", _gameContentId));
    co_await _giveoutRewardsService->GiveRewardsWithoutWindow();
    co_await _rewardPackService->ConfirmRewardPack(_gameContentId);
}

}
