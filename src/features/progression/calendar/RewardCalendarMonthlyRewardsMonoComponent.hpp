#pragma once

#include "features/progression/RewardCalendarDays.hpp"
#include "features/progression/calendar/RewardCalendarMonthlyDayItemView.hpp"
#include "ui/widgets/MilestoneBar.hpp"
#include "ui/widgets/ProgressBarLightEffect.hpp"

namespace Features::Progression {

// The days played in this month, and the gifts that they lead to.
class RewardCalendarMonthlyRewardsMonoComponent final : public engine::Component {
public:
    void OnCreated() override;

    void Initialize(const RewardCalendarDays& month, int daysCount);
    void UpdateProgressBar(int daysCount);
    // None for a day without a gift.
    engine::Ref<RewardCalendarMonthlyDayItemView> GetGift(int daysCount) const;

private:
    engine::Ref<engine::Image> _fillBarImage, _additiveFillBarImage;
    std::vector<engine::Ref<RewardCalendarMonthlyDayItemView>> _gifts;
    std::vector<int> _days;
    Ui::MilestoneBar _bar;
    Ui::ProgressBarLightEffect _light;

    BOOST_DESCRIBE_CLASS(RewardCalendarMonthlyRewardsMonoComponent, (), (), (),
                         (_fillBarImage, _additiveFillBarImage, _gifts))
};

}
