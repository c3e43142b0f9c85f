#include "presentation/components/IdleAnimations.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "foundation/math/RandomExtensions.hpp"

namespace Presentation {

using namespace engine;

Task<> AnimationRandomDelay::PlayForever() {
    for (;;) {
        co_await Seconds(Foundation::RandomExtensions::GetRandom(_minDelay, _maxDelay), DestroyToken());
        _anim->Play();
    }
}

void ScaleAnimation::OnStarted() { ScaleTo(GetTransform(), _scale, _duration).SetLoops(-1, Loop::Yoyo); }

void AnimationEffect::PlayMainAnimation() {
    _mainEffectAnimation->SetSpeed(_mainEffectAnimation->GetClip(), _gameSpeedProxy->SpeedDivider());
    _mainEffectAnimation->Play();
}

}
