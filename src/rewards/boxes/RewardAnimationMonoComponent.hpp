#pragma once

#include "engine/animation/ClipPlayer.hpp"

namespace Rewards {

// Opens and closes a box by its clips. The clip that opens it goes on while the rewards come out.
class RewardAnimationMonoComponent : public engine::Component {
public:
    // Ends when the rewards can come out.
    engine::Task<> PlayOpenAnimation(engine::CancellationToken token);
    engine::Task<> PlayCloseAnimation(engine::CancellationToken token) {
        return _animation->PlayToEnd(_exitClip, std::move(token));
    }

protected:
    explicit RewardAnimationMonoComponent(float delayBeforeRewardSpawn)
        : _delayBeforeRewardSpawn(delayBeforeRewardSpawn) {}

private:
    engine::Ref<engine::ClipPlayer> _animation;
    engine::ClipHandle _enterClip, _exitClip;
    float _delayBeforeRewardSpawn; // seconds

    BOOST_DESCRIBE_CLASS(RewardAnimationMonoComponent, (), (), (),
                         (_animation, _enterClip, _exitClip, _delayBeforeRewardSpawn))
};

}
