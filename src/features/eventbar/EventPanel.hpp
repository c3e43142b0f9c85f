#pragma once

#include "features/handevents/IEventBarRewardsService.hpp"
#include "rewards/views/RewardViewMonoComponent.hpp"
#include "ui/hud/DateTimeCounterViewTextMonoComponent.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::EventBar {

class EventPanel final : public Ui::PanelBase {
public:
    engine::Ref<Rewards::RewardViewMonoComponent> FinalReward;

private:
    BOOST_DESCRIBE_CLASS(EventPanel, (), (FinalReward), (), ())
};

// Promises the ladder's last reward. The bar fills itself.
class EventPanelPresenter final : public Ui::PanelPresenter<EventPanel> {
public:
    engine::Task<> Initialize() override;

private:
    engine::Inject<HandEvents::IEventBarRewardsService> _eventBarRewardsService;
    engine::Inject<Foundation::DateTimeCounter> _dateTimeCounter;
};

}
