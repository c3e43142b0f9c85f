#include "features/minislot/mode/MiniSlotResolveWaitForSpinState.hpp"

#include "features/minislot/mode/MiniSlotTutorialTakeWinState.hpp"
#include "features/minislot/mode/MiniSlotTutorialWaitForSpinState.hpp"
#include "features/minislot/mode/MiniSlotWaitSpinState.hpp"

namespace Features::MiniSlot {

using namespace engine;
using Presentation::StageId;

Task<> MiniSlotResolveWaitForSpinState::Enter(CancellationToken token) {
    co_await _haste->LetRead(); // what the last spin has brought
    _shownSpin->Haste = nullptr;
    if (!IsTaught(StageId::MiniSlotCore) && _spinService->CanSpin())
        co_await EnterNext<MiniSlotTutorialWaitForSpinState>(token);
    else if (IsTaught(StageId::MiniSlotTakeWin) || _spinService->CanSpin() || !_spinService->HasPendingWin())
        co_await EnterNext<MiniSlotWaitSpinState>(token);
    else
        co_await EnterNext<MiniSlotTutorialTakeWinState>(token);
}

}
