#pragma once

#include "engine/config/Config.hpp"
#include "features/boosters/IBuildersRushService.hpp"
#include "features/boosters/IBuildersRushTargetView.hpp"
#include "features/boosters/IGlobalBoosterService.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/kingdom/IUpgradeStorage.hpp"
#include "features/kingdom/build/BuildMetaConfig.hpp"
#include "features/kingdom/build/BuildMetaGamePanel.hpp"
#include "features/kingdom/build/BuildMetaRuntimeService.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::Kingdom {

class BuildMetaGamePanelPresenter final : public Ui::PanelPresenter<BuildMetaGamePanel> {
public:
    engine::Task<> Initialize() override;
    // The kingdom, and how much of it is built.
    void ShowTitle();
    // After a step of this building.
    void RefreshTarget(const BuildMetaElementModel& model);

    // The tray comes from below, then its buttons one after the other.
    void PlayOpening();
    const engine::Task<>& Opening() const { return _opening; }
    engine::Task<> PanelUpAnimation(engine::CancellationToken token);
    engine::Task<> PanelDownAnimation(engine::CancellationToken token);

private:
    void SpawnUITargets();
    void SetupBuildersRush();
    engine::Task<> WaitForBuildersRush();
    void ShowDiscount(const BuildMetaElementModel& model) const;
    void DisableBuildersRush();
    float HiddenPosition() const;

    engine::Config<BuildMetaConfig> _config;
    engine::Task<> _opening;
    engine::Ref<Boosters::IBuildersRushService> _buildersRush;
    engine::Inject<BuildMetaRuntimeService> _runtimeService;
    engine::Inject<IBiomeService> _biomeService;
    engine::Inject<IUpgradeStorage> _upgradeStorage;
    engine::Inject<Boosters::IGlobalBoosterService> _globalBoosterService;
};

}
