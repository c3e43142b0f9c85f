#pragma once

#include "boot/IGameModesService.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/kingdom/boom/KingdomBoomPanel.hpp"
#include "features/kingdom/boom/KingdomBoomService.hpp"
#include "foundation/values/DateTimeCounter.hpp"
#include "rewards/IGlobalRewardsViewFactory.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::Kingdom {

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
