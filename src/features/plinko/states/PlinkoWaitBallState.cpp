#include "features/plinko/states/PlinkoWaitBallState.hpp"

#include "engine/tasks/Pace.hpp"
#include "features/plinko/states/PlinkoProgressRewardsState.hpp"

namespace Features::Plinko {

using namespace engine;

Task<> PlinkoWaitBallState::Enter(CancellationToken) {
    constexpr double hurry = 3; // the ball can still be followed
    const int target = _dataService->SaveData().Drop.Target;
    _hurry = _haste->Allow(hurry);
    Presenter().Panel()->HurryArea->SetActive(true);
    Presenter().Progress().ShowRound(0);
    _plinkoProcessData->ButtonIndex = target;
    _plinkoChain->Process();
    PlaySound(Presentation::AudioClipName::PlinkoBallSpawn);
    PlinkoTargetViewMonoComponent& dropped = *Scene().Targets().at(std::size_t(target));
    dropped.SetReady(false, true); // also after a restart, when its ball falls again
    dropped.RunBallAnimation();
    PlinkoBallCollisionDetector& ball = Scene().CreateBall(target);
    _subscriptions +=
        ball.Bumped.Subscribe([this](int tickets, const Transform& bumper) { ShowTickets(tickets, bumper); });
    for (const auto& bucket : Scene().Buckets())
        _subscriptions += bucket->Given.Subscribe(
            [this, bucket](int tickets) { ShowTickets(tickets, bucket->GetTransform()); });
    _subscriptions +=
        ball.Landed.Subscribe([this] { StateMachine().EnterState<PlinkoProgressRewardsState>(); });
    if (Pace::Current().IsInstant())
        Scene().FinishFall(*ball.Get<PlinkoBallMotion>());
    return {};
}

Task<> PlinkoWaitBallState::Exit(CancellationToken) {
    _subscriptions.Clear();
    _hurry = nullptr;
    if (const auto panel = Presenter().Panel())
        panel->HurryArea->SetActive(false);
    return {};
}

void PlinkoWaitBallState::ShowTickets(int tickets, const Transform& place) {
    Scene().ShowTickets(tickets, place);
    Presenter().Progress().ShowRound(_round->CountTicketsPerRound());
}

}
