#pragma once

#include "engine/config/Config.hpp"
#include "features/boosters/IBuildersRushTargetView.hpp"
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
    // What its next step costs, and how much cheaper that is.
    void SetupBuildersRushFor(const BuildMetaElementModel& model);
    // A tap that was on its way might pay more than the player has read, so it doesn't count.
    engine::Task<> ShowNewPrices();
    float HiddenPosition() const;

    engine::Config<BuildMetaConfig> _config;
    engine::Task<> _opening;
    engine::Inject<BuildMetaRuntimeService> _runtimeService;
    engine::Inject<IBiomeService> _biomeService;
    engine::Inject<IUpgradeStorage> _upgradeStorage;
};

}
