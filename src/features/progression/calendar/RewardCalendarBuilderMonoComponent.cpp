#include "features/progression/calendar/RewardCalendarBuilderMonoComponent.hpp"

#include "engine/layout/LayoutGroup.hpp"

namespace Features::Progression {

void RewardCalendarBuilderMonoComponent::Initialize(const RewardCalendarDays& days, int currentDay) {
    for (const auto& root : {_singleItemsRoot, _multipleItemRoot})
        for (const auto& view : root->Children())
            view->Destroy();
    _readyToClaimView = {};
    int index = 0;
    for (const auto& [number, entry] : days) {
        const bool isLast = ++index == int(days.size());
        auto& view = isLast ? _dayViewWide.Instantiate<RewardCalendarDayMonoComponent>(*_multipleItemRoot)
                            : _dayView.Instantiate<RewardCalendarDayMonoComponent>(*_singleItemsRoot);
        view.Show(*entry, currentDay);
        view.PlayOpenPump(index);
        if (number == currentDay && !entry->IsClaimed)
            _readyToClaimView = view;
    }
}

void RewardCalendarBuilderMonoComponent::PlayClose() const {
    int index = 0;
    for (const auto& root : {_singleItemsRoot, _multipleItemRoot})
        for (const auto& view : root->Children())
            view->Get<RewardCalendarDayMonoComponent>()->PlayClose(index++);
}

}
