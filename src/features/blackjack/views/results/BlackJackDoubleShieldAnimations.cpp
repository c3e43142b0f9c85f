/*
 * Plays the reward for a pair that pays shields, and the energy bonus that can take their place.
 * The reward shows the big animation, lets the shields float, clears the panel and then launches
 * the flight, which calls back into this class at each landing to pump the shield icons. The two
 * completion sources tell the caller about the first and the last landing. The pump counter is
 * shared by the landings of one reward and renewed for each.
 */
#include "features/blackjack/views/results/BlackJackDoubleShieldAnimations.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/Pace.hpp"
#include "features/blackjack/IResourceViewForEffectsComponent.hpp"
#include "features/blackjack/views/results/BlackJackDoubleShieldAnimationMonoComponent.hpp"
#include "features/blackjack/views/results/BlackJackDoubleShieldViewMonoComponent.hpp"
#include "features/blackjack/views/results/BlackJackEnergyBonusMonoComponent.hpp"

namespace Features::BlackJack {

using namespace engine;
using Presentation::AudioClipName;

Task<> BlackJackDoubleShieldAnimations::RewardAnimation(std::int64_t shieldsCount,
                                                        bool isEnergyInsteadOfShields,
                                                        CancellationToken token,
                                                        CompletionSource<> firstPumpUtc,
                                                        CompletionSource<> finalPumpUtc) {
    const Ref<IShieldTargets> shields = FindShields();
    // With no targets nothing can fly, so both sources are completed here; otherwise a caller
    // waiting on them would never go on.
    if (!shields) {
        firstPumpUtc.Complete();
        finalPumpUtc.Complete();
        co_return;
    }
    _pair->HideIcons();
    SceneObject& animation = _pair->Animation(BlackJackAnimationName::DoubleShield);
    auto& view = *animation.GetInChildren<BlackJackDoubleShieldViewMonoComponent>();
    // Number and look are set before the object is switched on, so the old ones don't flash up.
    view.Initialize(shieldsCount);
    view.SetOverflowEffects(isEnergyInsteadOfShields);
    animation.SetActive(true);
    _pair->PlaySound(isEnergyInsteadOfShields ? AudioClipName::BlackJackMergeMegaShields
                                              : AudioClipName::BlackJackCardComboShield);
    auto& flight = *animation.GetInChildren<BlackJackDoubleShieldAnimationMonoComponent>();
    // Not awaited: the shields are still rising when the flight begins 0.45 later.
    flight.PlayFloatingShieldsAnimation(token);
    // A fresh counter, so pumps of an earlier reward don't use up this one's.
    _pumpsCounter = PumpsCounter(RequiredPumps);
    co_await Pause(0.45, token);
    FadeBlackJackPanel(false, token);
    // The flight runs on by itself and keeps a pointer to this object in its callback, so this
    // object must live until the last shield has landed.
    flight.PrepareAndPlayFlyingShieldsAnimation(
        shieldsCount, *shields, token,
        {[this](Vector3 place, bool isLast) { ShieldsIconPumpAnimation(place, isLast); }, firstPumpUtc,
         finalPumpUtc});
    // Ends at the first landing, not the last; finalPumpUtc marks the end of the flight.
    co_await firstPumpUtc.Wait(token);
}

// Null when the common panel is missing; both callers check for that.
Ref<IShieldTargets> BlackJackDoubleShieldAnimations::FindShields() const {
    const auto panel = _panelService->GetPanel(Global::PanelName::CommonPanel);
    return panel ? panel->ResolveMonoComponent<IShieldTargets>() : nullptr;
}

void BlackJackDoubleShieldAnimations::ShieldsIconPumpAnimation(Vector3 place, bool isRequired) {
    const Ref<IShieldTargets> shields = FindShields();
    if (!shields)
        return;
    // Particles and sound come with each landing, even when the icons stay still.
    shields->PlayPumpParticles(place);
    _pumpsCounter.Pump();
    _pair->PlaySound(AudioClipName::BlackJackPlayCollectShield);
    // The last shield always pumps the icons; earlier ones do so only while the counter still
    // allows it. That keeps quick landings from piling up scale tweens on the same icons.
    if (!isRequired && !_pumpsCounter.CanPump())
        return;
    for (Transform* icon : shields->GetIconsForPump()) {
        Sequence pump;
        // Swells to 1.3 and is back at 1 after 0.18.
        pump.Append(ScaleTo(*icon, 1.3f, 0.08).SetEase(Ease::Linear))
            .Append(ScaleTo(*icon, 1, 0.1).SetEase(Ease::Linear))
            .SetId("BlackJackDoubleShieldAnimations : " + icon->Holder().Name())
            .LinkTo(icon->Holder());
    }
}

void BlackJackDoubleShieldAnimations::EnergyIconPumpAnimation() const {
    _pair->PlaySound(AudioClipName::BlackJackCardCollectEnergy);
    if (const auto energyView = _energyViewService->EnergyViewActor())
        energyView->ResolveMonoComponent<IResourceViewForEffectsComponent>()->ForcePlay();
}

Task<> BlackJackDoubleShieldAnimations::PlayEnergyBonusAnimation(std::int64_t energyCount,
                                                                 CancellationToken token) {
    const auto energyView = _energyViewService->EnergyViewActor();
    // The bonus has to sit on the energy view, so without one it's skipped.
    if (!energyView)
        co_return;
    SceneObject& animation = _pair->Animation(BlackJackAnimationName::EnergyBonus);
    // Remembered because the object is only lent to the UI root and goes back below.
    SceneObject& home = *animation.Parent();
    animation.SetParent(_uiFactory->UIRoot());
    // A local scale counts from the parent, so it's set after the move to the UI root.
    animation.GetTransform().SetLocalScale(Vector3::All(0.95f));
    auto& bonus = *animation.GetInChildren<BlackJackEnergyBonusMonoComponent>();
    bonus.Initialize(energyCount);
    // Placed on the energy view's target, so the effect plays where the energy arrives.
    animation.GetTransform().SetPosition(energyView->ResolveMonoComponent<IResourceViewForEffectsComponent>()
                                             ->Target()
                                             .GetTransform()
                                             .Position());
    animation.SetActive(true);
    co_await bonus.PlayEffect(token);
    // The bar pulses only once the bonus effect has ended.
    EnergyIconPumpAnimation();
    animation.SetParent(home);
    animation.SetActive(false);
}

}
