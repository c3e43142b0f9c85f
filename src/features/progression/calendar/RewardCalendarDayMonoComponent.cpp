#include "features/progression/calendar/RewardCalendarDayMonoComponent.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/Pace.hpp"
#include "engine/ui/Fades.hpp"
#include "foundation/scene/Lifted.hpp"

namespace Features::Progression {

using namespace engine;

namespace {

constexpr double secondsBetweenDays = 0.04;

}

void RewardCalendarDayMonoComponent::Show(const RewardCalendarInGameData& entry, int currentDay) {
    const bool isReady = entry.Day == currentDay && !entry.IsClaimed;
    const auto& look = isReady ? _readyToClaim : entry.Day > currentDay ? _futureDay : _claimed;
    for (const auto& each : {_claimed, _readyToClaim, _futureDay})
        each->Holder().SetActive(each == look);
    look->Show(entry);
    if (isReady)
        _claimed->Show(entry); // it is seen when the claim is shown
}

void RewardCalendarDayMonoComponent::PlayOpenPump(int index) {
    Sequence pump;
    pump.Append(ScaleTo(GetTransform(), Pumped(1.1f, 0.9f), 0.09).SetFrom(Pumped(0.85f, 1.15f)))
        .Join(FadeTo(*Get<CanvasGroup>(), 1, 0.12).SetFrom(0))
        .Append(ScaleTo(GetTransform(), Pumped(0.97f, 1.04f), 0.07))
        .Append(ScaleTo(GetTransform(), 1, 0.05))
        .SetDelay(secondsBetweenDays * index)
        .OnComplete([this] { Breathe(); })
        .LinkTo(Holder());
}

void RewardCalendarDayMonoComponent::PlayClose(int index) {
    Sequence pump;
    pump.Append(ScaleTo(GetTransform(), Pumped(0.95f, 1.07f), 0.09))
        .Append(ScaleTo(GetTransform(), Pumped(1.12f, 1.12f), 0.07))
        .Join(FadeTo(*Get<CanvasGroup>(), 0, 0.07))
        .SetDelay(secondsBetweenDays * index)
        .LinkTo(Holder());
}

void RewardCalendarDayMonoComponent::Breathe() {
    if (_readyToClaim->Holder().IsActive())
        _breath =
            ScaleTo(_readyToClaim->GetTransform(), _readyToClaim->GetTransform().LocalScale() * 1.05f, 0.7)
                .SetEase(Ease::InOutSine)
                .SetLoops(-1, Loop::Yoyo);
}

Task<> RewardCalendarDayMonoComponent::PlayClaim(Ref<SceneObject> front, CancellationToken token) {
    _breath.Kill();
    _readyToClaim->Holder().SetActive(false);
    _claimed->Holder().SetActive(true);
    const Foundation::Lifted lifted(_claimed->Holder(), *front); // its neighbours would cover what swells
    _stars->Play();
    _claimed->PlayClaimed();
    ScaleTo(*_tick, 1, 0.3).SetFrom({}).SetDelay(0.25).SetEase(Ease::OutBack, 3);
    Sequence pump;
    pump.Append(ScaleTo(_claimed->GetTransform(), Pumped(1.12f, 1.12f), 0.35)
                    .SetFrom(_readyToClaim->GetTransform().LocalScale())
                    .SetEase(Ease::OutSine))
        .Append(ScaleTo(_claimed->GetTransform(), 1, 0.3).SetEase(Ease::InOutSine))
        .LinkTo(Holder());
    co_await Pause(1.1, token);
}

Task<> RewardCalendarDayMonoComponent::FlyTick(Ref<Transform> target, CancellationToken token) {
    constexpr double seconds = 0.35;
    _tick->Holder().SetParent(*target->Holder().Parent());
    const Vector3 from = _tick->LocalPosition(), to = target->LocalPosition();
    const float top = to.y + 100;
    // The higher it rises, the more of the time that takes.
    const double fall = seconds / ((top - from.y) / 200 + 1), rise = seconds - fall;
    Sequence flight;
    flight.Append(MoveLocalYTo(*_tick, top, rise).SetEase(Ease::OutSine))
        .Join(ScaleTo(*_tick, 1.5f, rise).SetEase(Ease::OutSine))
        .Append(MoveLocalYTo(*_tick, to.y, fall).SetEase(Ease::InSine))
        .Join(ScaleTo(*_tick, 1, fall).SetEase(Ease::InSine))
        .Insert(0, MoveLocalXTo(*_tick, to.x, seconds).SetEase(Ease::Linear))
        .LinkTo(Holder());
    co_await flight.Wait(token);
    _tick->Holder().Destroy();
}

}
