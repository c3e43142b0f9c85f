/*
 * Plays the reward for a pair that pays energy: the big animation shows, the darkened panel
 * clears, and the energy bar pulses while the caller is already told to go on.
 */
#include "features/blackjack/views/results/BlackJackDoubleEnergyAnimations.hpp"

#include "engine/tasks/Pace.hpp"
#include "features/blackjack/IResourceViewForEffectsComponent.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> BlackJackDoubleEnergyAnimations::RewardAnimation(CancellationToken token, CompletionSource<> utc) {
    SceneObject& animation = _pair->Animation(BlackJackAnimationName::DoubleEnergy);
    animation.SetActive(true);
    _pair->HideIcons();
    co_await Pause(0.4, token);
    // Started here but awaited last: the longest fade takes 0.7, so about 0.32 of it is left after
    // the next pause.
    const Task<> panel = FadeBlackJackPanel(false, token);
    co_await Pause(0.38, token);
    utc.Complete();
    // Not awaited, so the pulses overlap the end of the fade.
    IconMultiplyPumpAnimation(3, token);
    animation.SetActive(false);
    co_await panel;
}

Task<> BlackJackDoubleEnergyAnimations::IconMultiplyPumpAnimation(int pumpCount, CancellationToken token) {
    _pair->PlaySound(Presentation::AudioClipName::BlackJackCardCollectEnergy);
    for (int pump = 0; pump < pumpCount; ++pump) {
        // Looked up for each pulse, as the view may be gone after a pause.
        if (const auto energyView = _energyViewService->EnergyViewActor())
            energyView->ResolveMonoComponent<IResourceViewForEffectsComponent>()->ForcePlay();
        co_await Pause(0.08, token);
    }
}

}
