#pragma once

#include "engine/ui/Button.hpp"
#include "features/progression/IRewardCalendarService.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Tools {

// Lets the player come back tomorrow, or only the day after.
class RewardCalendarPanelDebugMonoComponent final : public engine::Component {
public:
    void OnCreated() override;

private:
    engine::Task<> NextDay();
    engine::Task<> SkipDay();
    engine::Task<> Redraw();

    engine::Ref<engine::Button> _nextDayButton, _skipDayButton;
    engine::Subscriptions _taps;
    engine::Inject<Features::Progression::IRewardCalendarService> _rewardCalendarService;
    engine::Inject<Ui::IPanelService> _panelService;

    BOOST_DESCRIBE_CLASS(RewardCalendarPanelDebugMonoComponent, (), (), (), (_nextDayButton, _skipDayButton))
};

}
