#pragma once

#include "features/progression/RewardCalendarDays.hpp"
#include "features/progression/calendar/RewardCalendarMonthlyDayItemView.hpp"
#include "ui/widgets/MilestoneBar.hpp"

namespace Features::Progression {

// The days played in this month, and the gifts that they lead to.
class RewardCalendarMonthlyRewardsMonoComponent final : public engine::Component {
public:
    void OnCreated() override { _bar = Ui::MilestoneBar(_fillBarImage); }

    void Initialize(const RewardCalendarDays& month, int daysCount);
    void UpdateProgressBar(int daysCount) { _bar.Show(daysCount, 0.3f); }
    // None for a day without a gift.
    engine::Ref<RewardCalendarMonthlyDayItemView> GetGift(int daysCount) const;

private:
    engine::Ref<engine::Image> _fillBarImage;
    std::vector<engine::Ref<RewardCalendarMonthlyDayItemView>> _gifts;
    std::vector<int> _days;
    Ui::MilestoneBar _bar;

    BOOST_DESCRIBE_CLASS(RewardCalendarMonthlyRewardsMonoComponent, (), (), (), (_fillBarImage, _gifts))
};

}
