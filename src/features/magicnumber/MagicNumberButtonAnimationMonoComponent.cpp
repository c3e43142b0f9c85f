#include "features/magicnumber/MagicNumberButtonAnimationMonoComponent.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "engine/tasks/Pace.hpp"
#include "features/blackjack/IBlackJackRuntimeService.hpp"
#include "features/blackjack/states/PostBlackJackCustomRewardsState.hpp"
#include "foundation/scene/Actor.hpp"

namespace Features::MagicNumber {

using namespace engine;
using enum Presentation::AudioClipName;

Task<> MagicNumberButtonAnimationMonoComponent::PlayNumbersFlyAnimation(int magicNumber, int numbersCount,
                                                                        CancellationToken token) {
    auto& flight = _numbers.Instantiate<MagicNumberFlight>(_canvas->UIRoot());
    flight.GetTransform().SetPosition(StartPoint());
    PlaySound(MagicNumberCollectSpawn);
    if (flight.CountOf(numbersCount) > 1) {
        Sequence others;
        others.InsertCallback(0.2, [this] { PlaySound(MagicNumberCollect); }).LinkTo(Holder());
    }
    return flight.Play(magicNumber, numbersCount, _icon->Position(),
                       {.Extra =
                            [self = Ref(this)] {
                                if (self)
                                    self->PlayOncePumpButtonEffect();
                            },
                        .Main =
                            [self = Ref(this)] {
                                if (self)
                                    self->PlayOncePumpIconEffect();
                            }},
                       std::move(token));
}

Vector3 MagicNumberButtonAnimationMonoComponent::StartPoint() const {
    constexpr float fromValueToCards = 4.2f;
    auto& table = *_gameModesService->BlackJack();
    const auto& score = table.Resolve<BlackJack::IBlackJackRuntimeService>()->GameScoreView();
    const Vector3 place = score ? score->GetTransform().Position() : GetTransform().Position();
    const bool isAfterHand = table.IsActive<BlackJack::PostBlackJackCustomRewardsState>();
    return {place.x, place.y + (isAfterHand ? 0 : fromValueToCards), 0}; // the canvas lies there
}

void MagicNumberButtonAnimationMonoComponent::PlayOncePumpButtonEffect() {
    _buttonPump.Kill(Killing::Complete);
    _body->SetLocalScale(Vector3::One());
    _buttonPump = PunchScale(*_body, Vector3::All(0.07f), 0.3);
}

void MagicNumberButtonAnimationMonoComponent::PlayOncePumpIconEffect() {
    PlayOncePumpButtonEffect();
    _iconPump.Kill();
    _icon->SetLocalScale(Vector3::One());
    Sequence pump;
    pump.Append(ScaleTo(*_icon, {1.18f, 0.87f, 1}, 0.1).SetEase(Ease::OutSine))
        .Append(ScaleTo(*_icon, 1, 0.7).SetEase(Ease::OutElastic))
        .LinkTo(Holder());
    _iconPump = pump;
}

// Lies over all windows, and one opens before the button has calmed down.
Task<> MagicNumberButtonAnimationMonoComponent::ShineUntilWindow(CancellationToken token) {
    constexpr double seconds = 0.66;
    const Ref<Presentation::EffectPlayer> effect =
        _effectsService->GetEffect(Presentation::EffectName::EventButtonCompleteEffect);
    if (!effect)
        co_return;
    effect->GetTransform().SetPosition(_icon->Position());
    effect->PlayWithoutRelease();
    co_await WasCancelled(Pause(seconds, token));
    if (effect)
        effect->Release();
}

Task<> MagicNumberButtonAnimationMonoComponent::PlayEventButtonCompleteEffect(CancellationToken token) {
    ShineUntilWindow(token);
    _buttonPump.Kill();
    _iconPump.Kill();
    struct Step {
        double Seconds;
        float Body, Icon;
    };
    constexpr Step steps[]{{0.15, 1.15f, 1.2f},  {0.16, 1.06f, 1.13f}, {0.16, 1.15f, 1.2f},
                           {0.16, 1.06f, 1.13f}, {0.17, 1.15f, 1.2f},  {0.17, 1.06f, 1.13f},
                           {0.17, 1.1f, 1.16f},  {0.15, 1.08f, 1.13f}};
    Sequence celebration;
    for (const Step& step : steps)
        celebration.Append(ScaleTo(*_body, step.Body, step.Seconds).SetEase(Ease::InOutSine))
            .Join(ScaleTo(*_icon, step.Icon, step.Seconds).SetEase(Ease::InOutSine));
    celebration.LinkTo(Holder());
    _iconPump = celebration;
    co_await celebration.Wait(token);
}

void MagicNumberButtonAnimationMonoComponent::PlaySound(Presentation::AudioClipName clip) const {
    _soundsService->PlayAudio(Presentation::SoundsGroupName::MagicNumber, clip,
                              Presentation::SoundType::Sound);
}

}
