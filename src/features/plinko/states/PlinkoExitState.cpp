#include "features/plinko/states/PlinkoExitState.hpp"

#include "features/plinko/states/PlinkoGiveout.hpp"
#include "tools/api/SimulationPlinkoData.hpp"

namespace Features::Plinko {

using namespace engine;

Task<> PlinkoExitState::Enter(CancellationToken) {
    TakeBallFromBoard();
    QueueBag();
    const Task<> saved = _dataService->Save();
    const auto clouds = co_await _loadingScreen->Cover();
    co_await saved;
    _panelService->HidePanelForce(Global::PanelName::PlinkoGamePanel);
    co_await _gameStateMachine->EnterState(Boot::GlobalState::LoadDefaultState);
}

void PlinkoExitState::TakeBallFromBoard() {
    if (!_round->IsBallInPlay())
        return;
    if (const auto& ball = Scene().Ball(); ball && ball->IsFalling())
        ball->DestroyBall();
    _round->BreakOff();
    PlinkoLadder::Claim(_dataService->SaveData());
}

void PlinkoExitState::QueueBag() {
    const Rewards::RewardsList& bag = _dataService->SaveData().BagRewards;
    if (bag.empty())
        return;
    auto record = std::make_shared<Tools::SimulationPlinkoData>();
    record->Rewards = bag;
    _gameSimulator->AddLog(std::move(record));
    _dataService->GiveOutBag();
    SetupGiveout(*_panelService);
}

}
