#include "features/hunt/DuckHuntActorsInteractorService.hpp"

#include "engine/tasks/Pace.hpp"
#include "foundation/text/TextToLettersConverter.hpp"

namespace Features::Hunt {

using namespace engine;
using Presentation::AudioClipName;
using Presentation::EffectName;

Task<> DuckHuntActorsInteractorService::PlayPaidDuck(Ref<DuckActor> duck, std::int64_t money) {
    Play(AudioClipName::RoyalHuntHitRewardDuck);
    PlayMoneyEffect(*duck);
    _soundsService->PlayAudio(Presentation::SoundsGroupName::MainGameplay,
                              AudioClipName::MainGamePlayCollectCoins, Presentation::SoundType::Sound);
    Vector3 place = duck->MessagePlace().Position();
    place.x *= 0.55f; // a large amount needs room at the edges
    _disappearingTextService->ShowMessage(Foundation::TextToLettersConverter::FormatWithSpace(money), place,
                                          _config->MoneyTextScale);
    co_await duck->PlayHit(_pond->Token());
    co_await HideDuckAnimation(duck);
    Play(AudioClipName::RoyalHuntRewardDuckDown);
}

Task<> DuckHuntActorsInteractorService::PlayEmptyDuck(Ref<DuckActor> duck) {
    Play(AudioClipName::RoyalHuntHitEmptyDuck);
    co_await duck->PlayMiss(_pond->Token());
    Play(AudioClipName::RoyalHuntMissDuckDown);
    co_await HideDuckAnimation(duck);
    Play(AudioClipName::RoyalHuntRewardDuckDown);
}

Task<> DuckHuntActorsInteractorService::PlaySpareDuck(Ref<DuckActor> duck) {
    Play(AudioClipName::RoyalHuntMissDuckDown);
    co_await HideDuckAnimation(duck);
}

Task<> DuckHuntActorsInteractorService::HideDuckAnimation(Ref<DuckActor> duck) {
    co_await duck->PlayHide(_pond->Token());
    duck->Holder().Destroy();
}

void DuckHuntActorsInteractorService::PlayMoneyEffect(const DuckActor& duck) {
    if (Pace::Current().IsInstant())
        return;
    const auto effect = _effectsService->GetEffect(EffectName::MoneyWithPoofFast);
    if (!effect)
        return;
    effect->GetTransform().SetPosition(duck.Target().Position());
    effect->Play();
}

void DuckHuntActorsInteractorService::Play(AudioClipName sound) {
    _soundsService->PlayAudio(Presentation::SoundsGroupName::RoyalHuntGameMode, sound,
                              Presentation::SoundType::Sound);
}

}
