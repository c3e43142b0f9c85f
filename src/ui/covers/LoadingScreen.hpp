/*
 * Offers three waits that differ only in the clip they play. The caller gets the player's own task
 * and can wait for it.
 */
#pragma once

#include "engine/animation/ClipPlayer.hpp"
#include "engine/tasks/Task.hpp"

namespace Ui {

// The cover behind which one game mode makes way for the next.
class LoadingScreen final : public engine::Component {
public:
    engine::Task<> FastShow() { return WaitAnimation(_fastShowClip); }
    engine::Task<> FastHide() { return WaitAnimation(_fastHideClip); }
    engine::Task<> LoopShow() { return WaitAnimation(_loopShow); }

private:
    engine::Task<> WaitAnimation(engine::ClipHandle clip) {
        // The clip came by value, so moving it on leaves the handle in the field for the next
        // call.
        return _animation->PlayToEnd(std::move(clip), {});
    }

    engine::Ref<engine::ClipPlayer> _animation;
    engine::ClipHandle _fastShowClip, _fastHideClip, _loopShow;

    BOOST_DESCRIBE_CLASS(LoadingScreen, (), (), (), (_animation, _fastShowClip, _fastHideClip, _loopShow))
};

}
