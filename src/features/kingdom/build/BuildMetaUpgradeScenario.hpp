#pragma once

#include "boot/GameModeStateMachine.hpp"
#include "boot/IAnalyticService.hpp"
#include "boot/IGameModesService.hpp"
#include "features/kingdom/IBuildMetaScenarioPool.hpp"
#include "features/kingdom/build/BuildMetaGamePanelPresenter.hpp"
#include "features/kingdom/build/BuildMetaPayment.hpp"
#include "features/kingdom/build/BuildMetaRuntimeService.hpp"
#include "features/kingdom/buildings/BiomeAttackBuildDestroyEffect.hpp"
#include "features/player/IPlayerStatisticManipulateDataService.hpp"
#include "features/progression/IQuestService.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::Kingdom {

// Builders at work: a building gets its next level, or back the one that an attack has taken. The payment
// runs behind the dust in which the old look goes and the new one rises; a refused one brings the old look
// back.
class BuildMetaUpgradeScenario final : public engine::Object {
public:
    // Whoever comes back before his last step was answered sees the builders still at work on that one.
    engine::Task<> Play(BuildMetaElementModel model);
    bool IsPaying(int building) { return !_payments[building].IsFinished(); }
    // What has happened without builders: an attack that was on its way when the player came to the site.
    void ShowChange(const BuildMetaElementModel& model);

private:
    engine::Task<bool> Pay(BuildMetaElementModel model);
    // Who else wants to know of a new level.
    void ReportUpgrade();
    void ShowBuilding(const BuildMetaElementModel& model);
    void PlaySound(Presentation::AudioClipName clip) const;
    // The crown that the step has earned flies to its counter.
    engine::Task<> PlayLevelStarRewardEffect(BuildMetaElementModel model);

    std::map<int, engine::Task<bool>> _payments; // the last one of each building, by its index
    engine::Config<BuildMetaConfig> _config;
    engine::Inject<BuildMetaPayment> _payment;
    engine::Inject<BuildMetaRuntimeService> _runtimeService;
    engine::Inject<IBuildMetaScenarioPool> _scenarioPool;
    engine::Inject<IUpgradeStorage> _upgradeStorage;
    engine::Inject<BiomeAttackBuildDestroyEffect> _destroyEffect;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<Boot::IAnalyticService> _analyticService;
    engine::Inject<Player::IPlayerStatisticManipulateDataService> _statistic;
    engine::Inject<Progression::IQuestService> _questService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
    engine::Inject<Presentation::IFlyingEffectsService> _flyingEffectsService;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
