#pragma once

#include "boot/GameModeStateMachine.hpp"
#include "boot/IGameModesService.hpp"
#include "features/kingdom/INextBiomeRewardScenarioFactory.hpp"
#include "features/kingdom/build/BuildMetaRuntimeService.hpp"
#include "foundation/states/StateMachine.hpp"
#include "rewards/applying/IBalanceRewardsService.hpp"

namespace Features::Kingdom {

// The island shines. What the kingdom pays is revealed when the player is back at the table.
class BuildMetaBiomeDoneState final : public Foundation::State {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<BuildMetaRuntimeService> _runtimeService;
    engine::Inject<INextBiomeRewardScenarioFactory> _scenarioFactory;
    engine::Inject<Rewards::IBalanceRewardsService> _balanceRewardsService;
};

}
