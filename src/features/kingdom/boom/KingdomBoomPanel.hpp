#pragma once

#include "boot/IGameModesService.hpp"
#include "engine/drawing/Image.hpp"
#include "engine/ui/Button.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/kingdom/boom/KingdomBoomService.hpp"
#include "rewards/IGlobalRewardsViewFactory.hpp"
#include "ui/hud/DateTimeCounterViewTextMonoComponent.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::Kingdom {

// Tells what the next finished kingdom pays, and leads to the building site.
class KingdomBoomPanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::SceneObject> RewardsRoot;
    engine::Ref<engine::Button> MoveToBuildMetaButton;
    engine::Ref<Ui::DateTimeCounterViewTextMonoComponent> Countdown;
    engine::Ref<engine::Image> Kingdom;

private:
    BOOST_DESCRIBE_CLASS(KingdomBoomPanel, (), (RewardsRoot, MoveToBuildMetaButton, Countdown, Kingdom), (),
                         ())
};

class KingdomBoomPanelPresenter final : public Ui::PanelPresenter<KingdomBoomPanel> {
public:
    engine::Task<> Initialize() override;

private:
    void MoveToBuildMeta();

    engine::Inject<KingdomBoomService> _service;
    engine::Inject<Foundation::DateTimeCounter> _dateTimeCounter; // the event's
    engine::Inject<IBiomeService> _biomeService;
    engine::Inject<Rewards::IGlobalRewardsViewFactory> _rewardsViewFactory;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
