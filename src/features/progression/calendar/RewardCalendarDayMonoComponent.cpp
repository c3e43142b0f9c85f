#include "features/progression/calendar/RewardCalendarDayMonoComponent.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/Pace.hpp"
#include "foundation/scene/Lifted.hpp"

namespace Features::Progression {

using namespace engine;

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
    pump.Append(ScaleTo(GetTransform(), {1.1f, 0.9f, 1}, 0.12).SetFrom(Vector3::All(0)))
        .Append(ScaleTo(GetTransform(), {0.97f, 1.04f, 1}, 0.07))
        .Append(ScaleTo(GetTransform(), 1, 0.05))
        .SetDelay(0.04 * index)
        .OnComplete([this] { Breathe(); })
        .LinkTo(Holder());
}

void RewardCalendarDayMonoComponent::PlayClose(int index) {
    Sequence leave;
    leave.Append(ScaleTo(GetTransform(), {0.95f, 1.07f, 1}, 0.09))
        .Append(ScaleTo(GetTransform(), 0, 0.12).SetEase(Ease::InQuad))
        .SetDelay(0.04 * index)
        .LinkTo(Holder());
}

void RewardCalendarDayMonoComponent::Breathe() {
    if (_readyToClaim->Holder().IsActive())
        _breath =
            ScaleTo(_readyToClaim->GetTransform(), _readyToClaim->GetTransform().LocalScale() * 1.05f, 0.7)
                .SetEase(Ease::InOutSine)
                .SetLoops(-1, Loop::Yoyo);
}

Task<> RewardCalendarDayMonoComponent::PlayClaim(Ref<Transform> target, CancellationToken token) {
    _breath.Kill();
    _stars->Play();
    _readyToClaim->Holder().SetActive(false);
    _claimed->Holder().SetActive(true);
    Sequence pump;
    pump.Append(ScaleTo(_claimed->GetTransform(), 1.12f, 0.15)
                    .SetFrom(_readyToClaim->GetTransform().LocalScale()))
        .Append(ScaleTo(_claimed->GetTransform(), 1, 0.25).SetEase(Ease::InOutSine))
        .Join(ScaleTo(*_tick, 1, 0.25).SetFrom(Vector3::All(2.2f)).SetEase(Ease::OutBack))
        .LinkTo(Holder());
    co_await pump.Wait(token);
    co_await Pause(0.15, token);
    co_await FlyTick(target, token);
}

Task<> RewardCalendarDayMonoComponent::FlyTick(Ref<Transform> target, CancellationToken token) {
    const Foundation::Lifted lifted(_tick->Holder(), *target->Holder().Parent());
    const Vector3 place = _tick->Position();
    Sequence flight;
    flight.Append(JumpTo(*_tick, target->Position(), 130, 1, 0.38))
        .Join(ScaleTo(*_tick, 1.5f, 0.19).SetEase(Ease::OutSine).SetLoops(2, Loop::Yoyo))
        .LinkTo(Holder());
    co_await flight.Wait(token);
    _tick->SetPosition(place);
}

}
