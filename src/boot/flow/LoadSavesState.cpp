#include "boot/flow/LoadSavesState.hpp"

#include "features/kingdom/IBiomeService.hpp"
#include "features/kingdom/INextBiomeRewardScenarioFactory.hpp"
#include "features/kingdom/IUpgradeStorage.hpp"
#include "rewards/applying/IBalanceRewardsService.hpp"

namespace Boot {

using namespace engine;
using Features::GlobalEvents::ContentType;
using namespace Features::Kingdom;

bool LoadSavesState::HasFinishedKingdom() {
    const auto* upgradeStorage = _container->Find<IUpgradeStorage>();
    return upgradeStorage && upgradeStorage->AllMaxLevel() && !_container->Get<IBiomeService>().OnLastBiome();
}

void LoadSavesState::SetupScenarioForBlackJack() {
    // For this kingdom: the player is about to move on to the next one.
    AddScenario(ContentType::BuildMeta,
                [factory = &_container->Get<INextBiomeRewardScenarioFactory>(),
                 rewards = _container->Get<Rewards::IBalanceRewardsService>().GetFullBiomeUpgradeReward()](
                    Scenarios&) { return factory->Create(rewards); });
}

Task<> LoadSavesState::Run(CancellationToken) {
    if (HasFinishedKingdom())
        SetupScenarioForBlackJack();
    co_await Call(&IBiomeService::InitializeMetaSave);
    EnterState(GlobalState::LoadLostWallets);
}

}
