#pragma once

#include "boot/IGameStateMachine.hpp"
#include "features/minislot/mode/MiniSlotState.hpp"
#include "ui/covers/ILoadingScreen.hpp"

namespace Features::MiniSlot {

// Back to the table, where everything that was taken is given out.
class MiniSlotExitState final : public MiniSlotState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<MiniSlotRuntimeDataService> _runtimeDataService;
    engine::Inject<Ui::ILoadingScreen> _loadingScreen;
    engine::Inject<Boot::IGameStateMachine> _gameStateMachine;
};

}
