/*
 * Starts the opening clip, then waits for the reward delay and not for the clip's end.
 */
#include "rewards/boxes/RewardAnimationMonoComponent.hpp"

#include "engine/tasks/Pace.hpp"

namespace Rewards {

engine::Task<> RewardAnimationMonoComponent::PlayOpenAnimation(engine::CancellationToken token) {
    _animation->Play(_enterClip);
    return engine::Pause(_delayBeforeRewardSpawn, std::move(token));
}

}
