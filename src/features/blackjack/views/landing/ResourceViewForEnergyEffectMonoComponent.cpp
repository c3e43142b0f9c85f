#include "features/blackjack/views/landing/ResourceViewForEnergyEffectMonoComponent.hpp"

#include "ui/extensions/TweenExtensions.hpp"

namespace Features::BlackJack {

using namespace engine;

void ResourceViewForEnergyEffectMonoComponent::PlayPumpIconEffect() {
    PlayOnTarget(Presentation::EffectName::EnergyBonusPoof);
    Ui::TweenExtensions::DoPumpWithReset(Target().GetTransform(), 1.25f, 0.18f);
}

}
