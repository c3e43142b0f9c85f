#include "features/rewardpacks/RewardPackBlackJackScenario.hpp"

#include "foundation/values/CurrentTime.hpp"

namespace Features::RewardPacks {

engine::Task<> RewardPackBlackJackScenario::Apply(engine::CancellationToken) {
    _isGiven = true;
    auto reason = Foundation::MetaDataCreator::Create("RewardPack", _gameContentId);
    // The same all day: killed before the claim is saved, the game asks for the gift again.
    reason.CallId = "pack-" + _gameContentId + Foundation::CurrentTime::Now().Date().Text();
    _giveoutRewardsService->AddReward(_reward, reason);
    co_await _giveoutRewardsService->GiveRewardsWithoutWindow(reason.CallId);
    co_await _rewardPackService->ConfirmRewardPack(_gameContentId);
    co_await _giveoutRewardsService->PlayRewardsGiveout(reason.CallId); // a chest is left, to be opened
    _run->Deactivate();                                                 // there is room for the next pack
}

}
