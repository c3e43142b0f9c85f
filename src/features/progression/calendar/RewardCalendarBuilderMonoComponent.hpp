#pragma once

#include "features/progression/RewardCalendarDays.hpp"
#include "features/progression/calendar/RewardCalendarDayMonoComponent.hpp"

namespace Features::Progression {

// The days of the streak; the last one is wide.
class RewardCalendarBuilderMonoComponent final : public engine::Component {
public:
    void Initialize(const RewardCalendarDays& days, int currentDay);
    // They make room for the month's gift, which jumps into their middle.
    void PlayClose() const;
    // None when nothing can be claimed today.
    const engine::Ref<RewardCalendarDayMonoComponent>& ReadyToClaimView() const { return _readyToClaimView; }

private:
    engine::Ref<engine::SceneObject> _singleItemsRoot, _multipleItemRoot;
    engine::TemplateHandle _dayView, _dayViewWide;
    engine::Ref<RewardCalendarDayMonoComponent> _readyToClaimView;

    BOOST_DESCRIBE_CLASS(RewardCalendarBuilderMonoComponent, (), (), (),
                         (_singleItemsRoot, _multipleItemRoot, _dayView, _dayViewWide))
};

}
