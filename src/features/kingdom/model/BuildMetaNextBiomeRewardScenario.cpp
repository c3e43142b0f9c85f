#include "features/kingdom/model/BuildMetaNextBiomeRewardScenario.hpp"

#include "rewards/reveal/RewardsPanelPresenter.hpp"
#include "tools/api/SimulationCustomData.hpp"
#include "tools/api/SimulationSettingsData.hpp"

namespace Features::Kingdom {

using namespace engine;

Task<> BuildMetaNextBiomeRewardScenario::Apply(CancellationToken) {
    _wasPlayed = true;
    _gameSimulator->AddLog(_gameSimulator->CreateSimulationSettingsCurrentState());
    auto record = std::make_shared<Tools::SimulationCustomData>();
    record->Description = "Next Biome Rewards";
    record->Rewards = _rewards;
    _gameSimulator->AddLog(std::move(record));
    _panelService->GetPanelPresenter<Rewards::RewardsPanelPresenter>(Global::PanelName::RewardsPanel)
        .SetupGiveout(Rewards::SpawnType::Chest, Rewards::GiftType::Chest,
                      Rewards::RewardsPanelCurrencyViewType::Show);
    return _giveoutRewardsService->PlayRewardsGiveout();
}

}
