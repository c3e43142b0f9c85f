#include "features/blackjack/views/landing/ResourceViewForEffectsMonoComponent.hpp"

#include "ui/extensions/TweenExtensions.hpp"

namespace Features::BlackJack {

using namespace engine;

void ResourceViewForEnergyEffectMonoComponent::PlayPumpIconEffect() {
    const Ref<Presentation::EffectPlayer> effect =
        _effectsService->GetEffect(Presentation::EffectName::EnergyBonusPoof);
    if (effect) {
        effect->GetTransform().SetPosition(Target().GetTransform().Position());
        effect->Play();
    }
    Ui::TweenExtensions::DoPumpWithReset(Target().GetTransform(), 1.25f, 0.18f);
}

}
