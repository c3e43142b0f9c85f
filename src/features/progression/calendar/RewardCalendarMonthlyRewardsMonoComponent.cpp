#include "features/progression/calendar/RewardCalendarMonthlyRewardsMonoComponent.hpp"

#include <algorithm>

namespace Features::Progression {

void RewardCalendarMonthlyRewardsMonoComponent::OnCreated() {
    _bar = Ui::MilestoneBar(_fillBarImage);
    _light = Ui::ProgressBarLightEffect(_additiveFillBarImage);
    _light.Initialize(1);
}

void RewardCalendarMonthlyRewardsMonoComponent::Initialize(const RewardCalendarDays& month, int daysCount) {
    _days.clear();
    std::vector<Ui::MilestoneBar::Milestone> milestones;
    for (const auto& [day, entry] : month) {
        if (_days.size() == _gifts.size())
            break;
        const auto& gift = _gifts[_days.size()];
        gift->Show(*entry);
        milestones.push_back(_bar.MilestoneAt(day, gift->Marker()));
        _days.push_back(day);
    }
    for (std::size_t index = 0; index < _gifts.size(); ++index)
        _gifts[index]->Holder().SetActive(index < _days.size());
    constexpr float beginning = 18; // so that its end is round
    _bar.SetMilestones(std::move(milestones), beginning);
    _bar.Show(daysCount, 0);
}

void RewardCalendarMonthlyRewardsMonoComponent::UpdateProgressBar(int daysCount) {
    constexpr float seconds = 0.3f;
    _bar.Show(daysCount, seconds);
    _light.PlayEffect(seconds);
}

engine::Ref<RewardCalendarMonthlyDayItemView>
RewardCalendarMonthlyRewardsMonoComponent::GetGift(int daysCount) const {
    const auto place = std::ranges::find(_days, daysCount);
    return place == _days.end() ? nullptr : _gifts[std::size_t(place - _days.begin())];
}

}
