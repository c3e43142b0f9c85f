#include "features/minislot/mode/MiniSlotExitBonusGameState.hpp"

#include "engine/tasks/Pace.hpp"
#include "features/minislot/mode/MiniSlotResolveWaitForSpinState.hpp"

namespace Features::MiniSlot {

using namespace engine;

Task<> MiniSlotExitBonusGameState::Enter(CancellationToken token) {
    ShowTakenWin();
    co_await Pause(0.6, token);
    Presenter().ShowBonusGame(0.4);
    _autoSpinRunner->ShowState();
    Panel().Reel->Show({});
    co_await EnterNext<MiniSlotResolveWaitForSpinState>(token);
}

}
