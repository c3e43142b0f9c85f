#include "features/minislot/panel/DisableAutoSpinOnPress.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "features/minislot/panel/MiniSlotAutoSpinRunner.hpp"

namespace Features::MiniSlot {

void DisableAutoSpinOnPress::OnPointerDown(const engine::PointerEvent&) {
    const auto& slot = _gameModesService->MiniSlot();
    auto* autoSpin = slot ? slot->Resolve<MiniSlotAutoSpinRunner>() : nullptr;
    if (autoSpin && autoSpin->IsAutoSpinEnabled())
        autoSpin->DisableAutoSpin();
}

}
