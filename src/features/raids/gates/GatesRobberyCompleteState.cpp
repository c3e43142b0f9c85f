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
    const std::int64_t won = _dataService->GatesRobberySoftCurrency();
    ScaleTo(*_sceneService->GameSceneComponentsProvider().BackgroundRoot, 1.45f, 1)
        .SetEase(Ease::OutSine)
        .SetId("GatesRobberyCompleteState_0");
    panel->ExitButton->SetInteractable(false);
    panel->Reward->SetMoneyText(0);
    co_await panel->ShowResult(victim, _dataService->IsCompleted());
    co_await panel->Reward->Count(won, _raid->Bet(), payout);
    panel->ExitButton->SetInteractable(true);
    co_await panel->ExitButton->WaitForClick(token);
}

}
