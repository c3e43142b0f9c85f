#include "features/progression/calendar/RewardCalendarMonthlyRewardsMonoComponent.hpp"

#include <algorithm>

namespace Features::Progression {

void RewardCalendarMonthlyRewardsMonoComponent::Initialize(const RewardCalendarDays& month, int daysCount) {
    _days.clear();
    std::vector<Ui::MilestoneBar::Milestone> milestones;
    for (const auto& [day, entry] : month) {
        if (_days.size() == _gifts.size())
            break;
        const auto& gift = _gifts[_days.size()];
        gift->Show(*entry);
        milestones.push_back({day, gift->GetRect().AnchoredPosition().x});
        _days.push_back(day);
    }
    for (std::size_t index = 0; index < _gifts.size(); ++index)
        _gifts[index]->Holder().SetActive(index < _days.size());
    _bar.SetMilestones(std::move(milestones));
    _bar.Show(daysCount, 0);
}

engine::Ref<RewardCalendarMonthlyDayItemView>
RewardCalendarMonthlyRewardsMonoComponent::GetGift(int daysCount) const {
    const auto place = std::ranges::find(_days, daysCount);
    return place == _days.end() ? nullptr : _gifts[std::size_t(place - _days.begin())];
}

}
