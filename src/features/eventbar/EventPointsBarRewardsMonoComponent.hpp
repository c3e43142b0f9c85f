#pragma once

#include "engine/scopes/Inject.hpp"
#include "engine/templates/Templates.hpp"
#include "engine/ui/CanvasGroup.hpp"
#include "presentation/effects/IEffectsService.hpp"
#include "rewards/model/RewardBase.hpp"

namespace Features::EventBar {

// What the current step pays, with a plus sign between two rewards.
class EventPointsBarRewardsMonoComponent final : public engine::Component {
public:
    void Init(const Rewards::RewardsList& rewards);
    // The step is reached: light, and everything on it jumps.
    engine::Task<> PlayCompleteEffect(engine::CancellationToken token);
    engine::Task<> PlayRewardClose(engine::CancellationToken token);
    engine::Task<> PlayRewardOpen(engine::CancellationToken token);

private:
    engine::Task<> Jump(engine::Transform& part, engine::CancellationToken token);

    engine::Ref<engine::CanvasGroup> _rewardsCommonRoot;
    engine::TemplateHandle _rewardView, _plus;
    std::vector<engine::Ref<engine::Transform>> _progressBarRewardRoots;
    engine::Inject<Presentation::IEffectsService> _effectsService;
    BOOST_DESCRIBE_CLASS(EventPointsBarRewardsMonoComponent, (), (), (),
                         (_rewardsCommonRoot, _rewardView, _plus))
};

}
