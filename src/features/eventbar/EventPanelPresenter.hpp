#pragma once

#include "features/eventbar/EventPanel.hpp"
#include "features/eventbar/IEventBarRewardsService.hpp"
#include "foundation/values/DateTimeCounter.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::EventBar {

// Promises the ladder's last reward. The bar fills itself.
class EventPanelPresenter final : public Ui::PanelPresenter<EventPanel> {
public:
    engine::Task<> Initialize() override;

private:
    engine::Inject<IEventBarRewardsService> _eventBarRewardsService;
    engine::Inject<Foundation::DateTimeCounter> _dateTimeCounter;
};

}
