#include "features/minislot/mode/MiniSlotExitBonusGameState.hpp"

#include "engine/tasks/Pace.hpp"
#include "engine/ui/LastTap.hpp"
#include "features/minislot/mode/MiniSlotResolveWaitForSpinState.hpp"

namespace Features::MiniSlot {

using namespace engine;

Task<> MiniSlotExitBonusGameState::Enter(CancellationToken token) {
    _shownSpin->Haste = nullptr; // no other win is as big
    ShowTakenWin();
    co_await Pause(0.6, token);
    Presenter().ShowBonusGame(0.4);
    _autoSpinRunner->ShowState();
    Panel().Reel->Show({});
    LastTap::Current().Replace(); // it was meant for a free spin
    co_await EnterNext<MiniSlotResolveWaitForSpinState>(token);
}

}
