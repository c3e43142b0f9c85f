#include "features/blackjack/panel/DisableAutoSpinOnPress.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "features/minigames/IMiniSlotAutoSpinRunner.hpp"

namespace Features::BlackJack {

void DisableAutoSpinOnPress::OnPointerDown(const engine::PointerEvent&) {
    const auto& slot = _gameModesService->MiniSlot();
    auto* autoSpin = slot ? slot->Resolve<MiniGames::IMiniSlotAutoSpinRunner>() : nullptr;
    if (autoSpin && autoSpin->IsAutoSpinEnabled())
        autoSpin->DisableAutoSpin();
}

}
