#include "features/rewardpacks/RewardPackGameContentEntity.hpp"

#include "balance/BalanceTables.hpp"
#include "features/globalevents/GameContentKinds.hpp"
#include "features/rewardpacks/RewardPackService.hpp"

namespace Features::RewardPacks {

using namespace engine;
using BlackJack::IBlackJackCustomRewardsScenarioService;

void RewardPackGameContentEntity::InstallContainer(Scope& container) {
    container.Bind<RewardPackService, IRewardPackService>();
    container.Bind<RewardPackNakamaSaveLoadService>();
}

Task<> RewardPackGameContentEntity::ProcessInitializationLogic() {
    co_await AddSave<RewardPackNakamaSaveLoadService, RewardPackService>();
    auto& pack = Container().Get<IRewardPackService>();
    pack.Construct(LocalWarmupEntity().DefinitionData());
    const std::string& id = ContentData().GameContentID;
    const auto reward = pack.Get(id);
    if (!reward) { // until the next start there is nothing to get
        Deactivate();
        co_return;
    }
    // When the player comes to the table, or, where he plays already, after his hand.
    const auto scenario = Container().Create<RewardPackBlackJackScenario>(reward, id);
    AddScenario(IBlackJackCustomRewardsScenarioService::PreRewardsScenario, scenario);
    AddScenario(IBlackJackCustomRewardsScenarioService::PostRewardsScenario, scenario);
    GiveWithoutHand(scenario);
}

Task<> RewardPackGameContentEntity::GiveWithoutHand(Share<RewardPackBlackJackScenario> gift) {
    co_await _table->WaitUntilQuiet(ContentAliveToken());
    if (gift->CanBePlayed() && _energyService->Energy().Value() < 1)
        co_await gift->Apply(ContentAliveToken());
}

void AddRewardPacks() {
    Balance::BalanceTables::Add<RewardPackContainer>();
    GlobalEvents::GameContentKinds::Add<RewardPackGameContentEntity>(GlobalEvents::ContentType::RewardPack);
}

}
