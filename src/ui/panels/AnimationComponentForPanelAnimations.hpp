#pragma once

#include "engine/animation/ClipPlayer.hpp"
#include "ui/panels/IPanelAnimation.hpp"

namespace Ui {

// Shows and hides a panel by clips that were made for it.
class AnimationComponentForPanelAnimations final : public engine::Component, public IPanelAnimation {
public:
    void Initialize() override;
    engine::Task<> Show() override { return Play(_showClip); }
    void ForceShow() override { Sample(_showClip); }
    engine::Task<> Hide() override { return Play(_hideClip); }
    void ForceHide() override { Sample(_hideClip); }
    void Cleanup() override { _animation->StopAndRewind(); }

private:
    engine::Task<> Play(engine::ClipHandle clip);
    // As it is when the clip has ended.
    void Sample(const engine::ClipHandle& clip);

    engine::ClipHandle _showClip, _hideClip;
    engine::Ref<engine::ClipPlayer> _animation;

    BOOST_DESCRIBE_CLASS(AnimationComponentForPanelAnimations, (), (), (), (_showClip, _hideClip, _animation))
};

}
