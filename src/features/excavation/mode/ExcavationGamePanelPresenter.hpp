#pragma once

#include "features/excavation/mode/ExcavationGroundMonoComponent.hpp"
#include "features/excavation/mode/ExcavationStatueMonoComponent.hpp"
#include "features/excavation/mode/TreasureItemsMonoComponent.hpp"
#include "ui/panels/PanelBase.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::Excavation {

// Above, what the stones are for; below, the ground in which they lie.
class ExcavationGamePanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::Button> HomeButton;
    engine::Ref<ExcavationGroundMonoComponent> Ground;
    engine::Ref<ExcavationStatueMonoComponent> Statue;
    engine::Ref<TreasureItemsMonoComponent> TreasureItems;

private:
    BOOST_DESCRIBE_CLASS(ExcavationGamePanel, (), (HomeButton, Ground, Statue, TreasureItems), (), ())
};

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
