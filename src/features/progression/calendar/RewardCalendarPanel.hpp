#pragma once

#include "features/progression/calendar/RewardCalendarBuilderMonoComponent.hpp"
#include "features/progression/calendar/RewardCalendarMonthlyRewardsMonoComponent.hpp"
#include "ui/hud/DateTimeCounterViewTextMonoComponent.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::Progression {

class RewardCalendarPanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::Text> TitleCounter, CloseButtonText;
    engine::Ref<Ui::DateTimeCounterViewTextMonoComponent> Countdown;
    engine::Ref<engine::Transform> Calendar;
    engine::Ref<RewardCalendarBuilderMonoComponent> Days;
    engine::Ref<RewardCalendarMonthlyRewardsMonoComponent> Month;

private:
    BOOST_DESCRIBE_CLASS(RewardCalendarPanel, (),
                         (TitleCounter, CloseButtonText, Countdown, Calendar, Days, Month), (), ())
};

}
