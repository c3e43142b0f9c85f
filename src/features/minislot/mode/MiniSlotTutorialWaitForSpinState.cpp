#include "features/minislot/mode/MiniSlotTutorialWaitForSpinState.hpp"

#include "logging/Log.hpp"

namespace Features::MiniSlot {

using namespace engine;
using Presentation::StageId;

Task<> MiniSlotTutorialWaitForSpinState::Enter(CancellationToken token) {
    Log::Tutorial::Debug("Enter MiniSlot WaitForSpin");
    // Before the spin's own handler, which leaves this state.
    _subscriptions += _autoSpinRunner->SpinWanted.Subscribe([this] { Teach(StageId::MiniSlotCore); });
    PointAt(Panel().SpinButton->GetTransform(), Panel().Holder());
    return MiniSlotWaitSpinState::Enter(std::move(token));
}

}
