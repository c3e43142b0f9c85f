#include "features/blackjack/panel/DisableAutoRollOnPress.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "features/blackjack/IAutoRollService.hpp"

namespace Features::BlackJack {

void DisableAutoRollOnPress::OnPointerDown(const engine::PointerEvent&) {
    const auto& mode = _gameModesService->Of(_mode);
    auto* autoRoll = mode ? mode->Resolve<IAutoRollService>() : nullptr;
    if (autoRoll && autoRoll->AutoRollEnabled().Value())
        autoRoll->AutoRollEnabled().SetValue(false);
}

}
