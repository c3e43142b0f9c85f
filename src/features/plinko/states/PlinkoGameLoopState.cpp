#include "features/plinko/states/PlinkoGameLoopState.hpp"

#include "features/plinko/states/PlinkoExitState.hpp"
#include "features/plinko/states/PlinkoWaitBallState.hpp"
#include "foundation/math/RandomExtensions.hpp"

namespace Features::Plinko {

using namespace engine;

Task<> PlinkoGameLoopState::Enter(CancellationToken token) {
    if (_gameSimulator->IsSimulation()) {
        Simulate(token);
        return {};
    }
    const auto& targets = Scene().Targets();
    for (int target = 0; target < int(targets.size()); ++target) {
        _subscriptions += targets[std::size_t(target)]->Tapped.Subscribe(
            [this, target, token] { OnPointerDown(target, token); });
        targets[std::size_t(target)]->PlayIdleParticle(0.2f * float(target));
    }
    _subscriptions +=
        Presenter().ExitTapped.Subscribe([this] { StateMachine().EnterState<PlinkoExitState>(); });
    _dropped = -1;
    SetInput(true);
    return {};
}

Task<> PlinkoGameLoopState::Exit(CancellationToken) {
    _subscriptions.Clear();
    SetInput(false);
    return {};
}

void PlinkoGameLoopState::SetInput(bool isOn) {
    const auto& targets = Scene().Targets();
    const bool isLit = isOn && !_dataService->AreAllPrizesWon();
    for (int target = 0; target < int(targets.size()); ++target)
        targets[std::size_t(target)]->SetReady(isOn, isLit || target == _dropped);
    Presenter().SetButtonsInput(isOn);
}

void PlinkoGameLoopState::OnPointerDown(int indexTarget, const CancellationToken& token) {
    if (_multiplyBallsService->CanDrop())
        RunBall(indexTarget, token);
    else if (_dataService->AreAllPrizesWon())
        Presenter().Progress().PointAtEnd();
    else
        RefitBet();
}

Task<> PlinkoGameLoopState::RunBall(int indexTarget, CancellationToken token) {
    _subscriptions.Clear();
    _dropped = indexTarget;
    SetInput(false);
    const bool isPaid = co_await _round->Pay(indexTarget);
    if (token.IsCancelled())
        co_return;
    if (!isPaid) // who plays by himself would try it for ever
        co_return co_await (_gameSimulator->IsSimulation() ? EnterNext<PlinkoExitState>(token)
                                                           : Enter(token));
    _questService->HandleProgressQuest(Progression::QuestType::UsePlinkoToken,
                                       _multiplyBallsService->CurrentValue());
    _analyticService->PlinkoRunBall(indexTarget);
    co_await EnterNext<PlinkoWaitBallState>(token);
}

void PlinkoGameLoopState::Simulate(const CancellationToken& token) {
    if (_multiplyBallsService->CanDrop())
        RunBall(Foundation::RandomExtensions::GetRandom(0, int(Scene().Targets().size())), token);
    else
        StateMachine().EnterState<PlinkoExitState>();
}

}
