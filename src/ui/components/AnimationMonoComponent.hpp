#pragma once

#include "engine/animation/ClipPlayer.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/tasks/Task.hpp"

namespace Ui {

// Plays a clip and says when it is over.
class AnimationMonoComponent final : public engine::Component {
public:
    bool IsPlaying() const { return _animation->IsPlaying(); }
    // Ends quietly when the token is cancelled.
    engine::Task<> PlayAnimation(engine::ClipHandle clip, engine::CancellationToken cancellationToken);

private:
    engine::Ref<engine::ClipPlayer> _animation;
    BOOST_DESCRIBE_CLASS(AnimationMonoComponent, (), (), (), (_animation))
};

}
