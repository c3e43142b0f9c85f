#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/tasks/Task.hpp"
#include "engine/ui/CanvasGroup.hpp"
#include "rewards/IGlobalRewardsViewFactory.hpp"

namespace Features::Competitions {

// The moment of a purchase: the prize leaps out of the stall into a great light, and the points go down.
class HunterLeaguePurchaseView final : public engine::Component {
public:
    // Another purchase takes the place of one that is still shown.
    engine::Task<> Play(Rewards::SharedReward prize, engine::Vector3 stall, std::int64_t pointsBefore,
                        std::int64_t points);

private:
    engine::Ref<engine::CanvasGroup> _light;
    engine::Ref<engine::Transform> _prizeRoot;
    engine::Ref<engine::Text> _points;
    engine::CancellationSource _moment;
    engine::Inject<Rewards::IGlobalRewardsViewFactory> _rewardsViewFactory;

    BOOST_DESCRIBE_CLASS(HunterLeaguePurchaseView, (), (), (), (_light, _prizeRoot, _points))
};

}
