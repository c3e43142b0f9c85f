#include "features/blackjack/views/landing/ResourceViewForEventBarMonoComponent.hpp"

#include "engine/animation/Motions.hpp"
#include "foundation/scene/Actor.hpp"
#include "ui/extensions/TweenExtensions.hpp"

namespace Features::BlackJack {

using namespace engine;

void ResourceViewForEventBarMonoComponent::PlayPumpIconEffect() {
    PlayOnTarget(Presentation::EffectName::EventPoof);
    Ui::TweenExtensions::DoPumpWithReset(Target().GetTransform(), 1.45f, 0.2f);
    const Ref<Foundation::Actor> bar = _runtimeService->EventBar();
    if (!bar)
        return;
    Tweens::KillOf(bar->GetTransform());
    Sequence jump;
    jump.Append(ScaleTo(bar->GetTransform(), 1.01f, 0.1).SetEase(Ease::OutSine))
        .Append(ScaleTo(bar->GetTransform(), 1, 0.16).SetEase(Ease::InOutSine))
        .LinkTo(bar->Holder());
}

}
