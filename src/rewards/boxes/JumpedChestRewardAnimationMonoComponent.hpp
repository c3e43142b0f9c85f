/*
 * Gives each stage of a leaping chest its own clip on one shared player. The methods that play
 * return nothing to wait for, so a caller who needs a clip's end has to ask IsAnimationPlaying.
 */
#pragma once

#include "engine/animation/ClipPlayer.hpp"

namespace Rewards {

// Moves a chest's lid and body, from its leap to its end.
class JumpedChestRewardAnimationMonoComponent final : public engine::Component {
public:
    void PlayJumpInChestAnimation() { _animation->Play(_jumpInClip); }
    void PlayGroundedChestAnimation() { _animation->Play(_groundedClip); }
    void PlayOpenChestAnimation() { _animation->Play(_enterClip); }
    // Before cards come out.
    void PlayUpdateChestAnimation() { _animation->Play(_updateClip); }
    void PlayCloseChestAnimation() { _animation->Play(_exitClip); }
    // Tells of the player as a whole, not of which clip it plays.
    bool IsAnimationPlaying() const { return _animation->IsPlaying(); }

private:
    engine::Ref<engine::ClipPlayer> _animation;
    engine::ClipHandle _jumpInClip, _groundedClip, _enterClip, _updateClip, _exitClip;

    BOOST_DESCRIBE_CLASS(JumpedChestRewardAnimationMonoComponent, (), (), (),
                         (_animation, _jumpInClip, _groundedClip, _enterClip, _updateClip, _exitClip))
};

}
