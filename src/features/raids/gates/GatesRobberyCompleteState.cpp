#include "features/raids/gates/GatesRobberyCompleteState.hpp"

#include "features/raids/gates/GatesRobberyGamePanel.hpp"
#include "foundation/tasks/Tolerate.hpp"

namespace Features::Raids {

using namespace engine;

Task<> GatesRobberyCompleteState::Enter(CancellationToken token) {
    const FakePlayer victim = _fakePlayersService->FakeEnemyForSteal();
    const std::int64_t payout = _raid->PayoutOf(_dataService->GatesRobberySoftCurrency());
    Foundation::Tolerate<Log::Gameplay>("After a robbery:", Settle(payout));
    co_await ShowResult(victim, payout, token);
    if (!token.IsCancelled())
        _raid->Leave(Global::PanelName::GatesRobberyGamePanel);
}

Task<> GatesRobberyCompleteState::Settle(std::int64_t payout) {
    co_await _raid->Pay(payout, Foundation::MetaDataCreator::Create("gate", "soft"));
    const Task<> counted = _playerService->IncrementGatesRobberyCount();
    co_await _fakePlayersService->SetupNextStealEnemy();
    co_await counted;
}

Task<> GatesRobberyCompleteState::ShowResult(FakePlayer victim, std::int64_t payout,
                                             CancellationToken token) {
    const auto panel = _panelService->GetOpenedPanel<GatesRobberyGamePanel>();
    ScaleTo(*_sceneService->GameSceneComponentsProvider().BackgroundRoot, 1.45f, 1)
        .SetEase(Ease::OutSine)
        .SetId("GatesRobberyCompleteState_0");
    return _raid->ShowSum(panel->ShowResult(victim, _dataService->IsCompleted()),
                          _dataService->GatesRobberySoftCurrency(), payout, panel->Reward, panel->ExitButton,
                          std::move(token));
}

}
