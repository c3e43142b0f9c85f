#include "features/rewardpacks/RewardPackBlackJackScenario.hpp"

namespace Features::RewardPacks {

engine::Task<> RewardPackBlackJackScenario::Apply(engine::CancellationToken) {
    _isGiven = true;
    _giveoutRewardsService->AddReward(_reward,
                                      Foundation::MetaDataCreator::Create("RewardPack", _gameContentId));
    co_await _giveoutRewardsService->GiveRewardsWithoutWindow();
    co_await _rewardPackService->ConfirmRewardPack(_gameContentId);
    using Scenarios = BlackJack::IBlackJackCustomRewardsScenarioService;
    if (const auto& table = _gameModesService->BlackJack()) // there is room for the next pack
        table->ResolveWithId<Scenarios>(Scenarios::PreRewardsScenario)
            ->Remove(GlobalEvents::ContentType::RewardPack);
}

}
