#include "features/blackjack/views/landing/ResourceViewForEffectsMonoComponent.hpp"

#include "engine/animation/Motions.hpp"
#include "foundation/scene/Actor.hpp"
#include "ui/extensions/TweenExtensions.hpp"

namespace Features::BlackJack {

using namespace engine;
using Presentation::EffectName;

namespace {

void PlayAt(const Transform& target, EffectName name, Presentation::IEffectsService& effects) {
    const Ref<Presentation::EffectPlayer> effect = effects.GetEffect(name);
    if (!effect)
        return;
    effect->GetTransform().SetPosition(target.Position());
    effect->Play();
}

}

void ResourceViewForEnergyEffectMonoComponent::PlayPumpIconEffect() {
    PlayAt(Target().GetTransform(), EffectName::EnergyBonusPoof, *_effectsService);
    Ui::TweenExtensions::DoPumpWithReset(Target().GetTransform(), 1.25f, 0.18f);
}

void ResourceViewForEventPointsEffectMonoComponent::PlayPumpIconEffect() {
    Transform& target = Target().GetTransform();
    Tweens::KillOf(target);
    target.SetLocalScale(Vector3::One());
    Sequence pump;
    pump.Append(ScaleTo(target, 1.3f, 0.12).SetEase(Ease::InOutSine))
        .Append(ScaleTo(target, 1, 0.16).SetEase(Ease::InOutSine))
        .LinkTo(Target());
}

void ResourceViewForEventBarMonoComponent::PlayPumpIconEffect() {
    PlayAt(Target().GetTransform(), EffectName::EventPoof, *_effectsService);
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
