/*
 * Sends icons from one place to another and keeps two longer-lived effects, one for levels and one
 * for event cards. The public Play methods choose a template and hand over to PlayFlyingElement,
 * which makes a new flight object on the canvas and notes in _lastLanding when its last icon is
 * due. WaitForLast watches that time. The level effect exists once Initialize has run; the event
 * card effect lives between an Add and its removal.
 */
#include "presentation/flights/FlyingEffectsService.hpp"

#include "engine/tasks/Pace.hpp"
#include "engine/tasks/Together.hpp"

#include <algorithm>

namespace Presentation {

using namespace engine;

Task<> FlyingEffectsService::Initialize(CancellationToken token) {
    token.ThrowIfCancelled();
    _levelEffect = _scope->Create<LevelFlyingEffect>(_effectsConfig->LevelPrefab, _world->Root());
    for (const TemplateHandle& flight :
         {_effectsConfig->FlyingLinearElementsPrefab, _effectsConfig->FlyingBoilingElementsPrefab,
          _effectsConfig->FlyingBoilingEnergyElementPrefab})
        flight.Original();
    // Nothing is awaited here; co_return is what makes this a coroutine.
    co_return;
}

// The first line of the config with this icon wins. Without one, the look has the icon, no turning
// frames and the default light.
FlyingLook FlyingEffectsService::LookOf(SpriteHandle icon) const {
    const auto look = std::ranges::find(_effectsConfig->Looks, icon, &FlyingLook::Icon);
    return look == _effectsConfig->Looks.end() ? FlyingLook{.Icon = std::move(icon)} : *look;
}

Task<> FlyingEffectsService::PlayFlyingElement(const TemplateHandle& flight, Ref<Transform> from,
                                               Ref<Transform> to, SpriteHandle icon, std::int64_t rewardValue,
                                               Landing landing) {
    // At instant pace no object is made and _lastLanding stays as it was, so WaitForLast has
    // nothing more to wait for.
    if (Pace::Current().IsInstant())
        return {};
    auto& icons = flight.Instantiate<FlyingElementsMonoComponent>(_canvas->UIRoot());
    // Play lays out the paths that SecondsToLast reads, so it has to come first: without paths the
    // answer is 0.
    Task<> firstLanding =
        icons.Play(std::move(from), std::move(to), LookOf(std::move(icon)), rewardValue, landing);
    // A short flight must not pull the time back. If one begun at 10 lasts 2 seconds and another
    // begun at 10.5 lasts 1, the time stays 12.
    _lastLanding = std::max(_lastLanding, FrameLoop::Current().Time() + icons.SecondsToLast());
    return firstLanding;
}

// The time is read anew each frame, so a flight that starts during the wait prolongs it.
Task<> FlyingEffectsService::WaitForLast(CancellationToken token) {
    while (FrameLoop::Current().Time() < _lastLanding)
        co_await NextFrame(token);
}

Task<> FlyingEffectsService::PlayBoilingFlyingElements(Ref<Transform> from, Ref<Transform> to,
                                                       SpriteHandle icon, std::int64_t rewardValue,
                                                       Landing landing) {
    return PlayFlyingElement(_effectsConfig->FlyingBoilingElementsPrefab, std::move(from), std::move(to),
                             std::move(icon), rewardValue, landing);
}

Task<> FlyingEffectsService::PlayBoilingFlyingEnergyElement(Ref<Transform> from, Ref<Transform> to,
                                                            SpriteHandle icon, std::int64_t rewardValue) {
    return PlayFlyingElement(_effectsConfig->FlyingBoilingEnergyElementPrefab, std::move(from), std::move(to),
                             std::move(icon), rewardValue, Landing::Pumps);
}

Task<> FlyingEffectsService::PlayLinearFlyingElements(Ref<Transform> from, Ref<Transform> to,
                                                      SpriteHandle icon, CancellationToken token, int count) {
    co_await PlayFlyingElement(_effectsConfig->FlyingLinearElementsPrefab, std::move(from), std::move(to),
                               std::move(icon), count, Landing::Pumps);
    // The flight itself gets no token. After a cancel the icons fly on, and the caller learns of
    // it here, after the first landing.
    token.ThrowIfCancelled();
}

Task<> FlyingEffectsService::PlayBoilingFlyingElementsPlinko(Ref<Transform> from, Ref<Transform> to,
                                                             SpriteHandle icon, std::int64_t rewardValue,
                                                             CancellationToken token) {
    // Kept but not awaited, so the icons start while the column still moves. The local holds the
    // task until the first landing.
    Task<std::shared_ptr<void>> still;
    if (_eventButtons)
        still = _eventButtons->DisableScroll(Features::GlobalEvents::ContentType::Plinko, token);
    co_await PlayBoilingFlyingElements(std::move(from), std::move(to), std::move(icon), rewardValue,
                                       Landing::Pumps);
}

Subscription FlyingEffectsService::AddEventCardEffectService(TemplateHandle flyingEffect,
                                                             SpriteHandle miniIcon) {
    // Ends the flights of the former effect before another takes its place.
    RemoveEventCardEffectService();
    _eventCardEffect =
        _scope->Create<EventCardFlyingEffect>(std::move(flyingEffect), _world->Root(), std::move(miniIcon));
    // The raw pointer is only compared, never followed. If A is added and then B, the end of A's
    // subscription finds B here and leaves it alone.
    return _added.Add([this, effect = _eventCardEffect.Get()] {
        if (_eventCardEffect.Get() == effect) // no other has taken its place
            RemoveEventCardEffectService();
    });
}

void FlyingEffectsService::RemoveEventCardEffectService() {
    if (_eventCardEffect)
        _eventCardEffect->RemoveAll();
    _eventCardEffect = nullptr;
}

}
