#pragma once

#include "features/excavation/mode/ExcavationGamePanel.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::Excavation {

class ExcavationGamePanelPresenter final : public Ui::PanelPresenter<ExcavationGamePanel> {
public:
    engine::Task<> Initialize() override;
    // The stage as it stands.
    void ShowStage();
    // The stone hops from the ground into its setting.
    engine::Task<> PlayAnimationClaimFor(int figure, engine::CancellationToken token);

private:
    engine::Config<ExcavationConfig> _config;
    engine::Inject<ExcavationRuntimeService> _runtimeService;
};

}
