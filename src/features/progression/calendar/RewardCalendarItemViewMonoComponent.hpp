#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/templates/Templates.hpp"
#include "features/hints/RewardWithHint.hpp"
#include "features/progression/RewardCalendarInGameData.hpp"

#include <fmt/format.h>

namespace Features::Progression {

// One look of a day: claimed, ready or still to come.
class RewardCalendarItemViewMonoComponent final : public engine::Component {
public:
    void Show(const RewardCalendarInGameData& entry) {
        _day->SetText(fmt::format("Day {}", entry.Day));
        for (const Rewards::SharedReward& reward : entry.Rewards)
            Hints::ShowRewardWithHint(
                _reward.Instantiate<Rewards::RewardViewMonoComponent>(*_rewardsRoot), reward);
    }

private:
    engine::Ref<engine::Text> _day;
    engine::Ref<engine::SceneObject> _rewardsRoot;
    engine::TemplateHandle _reward;

    BOOST_DESCRIBE_CLASS(RewardCalendarItemViewMonoComponent, (), (), (), (_day, _rewardsRoot, _reward))
};

}
