#include "features/minislot/mode/MiniSlotExitState.hpp"

#include "tools/api/SimulationMiniSlotData.hpp"

namespace Features::MiniSlot {

using namespace engine;

Task<> MiniSlotExitState::Enter(CancellationToken) {
    auto record = std::make_shared<Tools::SimulationMiniSlotData>();
    record->Rewards = _runtimeDataService->GiveOut();
    _gameSimulator->AddLog(std::move(record));
    const Task<> saved = _runtimeDataService->Save();
    const auto clouds = co_await _loadingScreen->Cover();
    co_await saved;
    co_await _gameStateMachine->EnterState(Boot::GlobalState::LoadDefaultState);
}

}
