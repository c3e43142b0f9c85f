#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/templates/Templates.hpp"
#include "engine/ui/Fades.hpp"
#include "features/hints/RewardWithHint.hpp"
#include "features/progression/RewardCalendarInGameData.hpp"

#include <fmt/format.h>

namespace Features::Progression {

// One look of a day: claimed, ready or still to come.
class RewardCalendarItemViewMonoComponent final : public engine::Component {
public:
    void Show(const RewardCalendarInGameData& entry) {
        _day->SetText(fmt::format(fmt::runtime(_title), entry.Day));
        for (const Rewards::SharedReward& reward : entry.Rewards)
            Hints::ShowRewardWithHint(_reward.Instantiate<Rewards::RewardViewMonoComponent>(*_rewardsRoot),
                                      reward);
    }
    // Its rewards swell before they turn as pale as those of earlier days.
    void PlayClaimed() {
        engine::CanvasGroup& rewards = *_rewardsRoot->Get<engine::CanvasGroup>();
        FadeTo(rewards, rewards.Alpha, 0.15).SetFrom(1).SetDelay(0.55);
        for (const auto& reward : _rewardsRoot->Children()) {
            engine::Sequence pump;
            pump.Append(ScaleTo(reward->GetTransform(), 1.2f, 0.25).SetEase(engine::Ease::OutSine))
                .Append(ScaleTo(reward->GetTransform(), 1.05f, 0.45).SetEase(engine::Ease::InQuad))
                .LinkTo(*reward);
        }
    }

private:
    std::string _title = "Day {}";
    engine::Ref<engine::Text> _day;
    engine::Ref<engine::SceneObject> _rewardsRoot;
    engine::TemplateHandle _reward;

    BOOST_DESCRIBE_CLASS(RewardCalendarItemViewMonoComponent, (), (), (),
                         (_title, _day, _rewardsRoot, _reward))
};

}
