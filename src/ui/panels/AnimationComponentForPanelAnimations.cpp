#include "ui/panels/AnimationComponentForPanelAnimations.hpp"

namespace Ui {

using namespace engine;

void AnimationComponentForPanelAnimations::Initialize() {
    for (const ClipHandle& clip : {_showClip, _hideClip})
        if (!_animation->FindClip(clip->Name))
            _animation->AddClip(clip);
}

Task<> AnimationComponentForPanelAnimations::Play(ClipHandle clip) {
    Cleanup();
    return _animation->PlayToEnd(std::move(clip), _animation->DestroyToken());
}

void AnimationComponentForPanelAnimations::Sample(const ClipHandle& clip) {
    Cleanup();
    _animation->Sample(clip, clip->Length);
}

}
