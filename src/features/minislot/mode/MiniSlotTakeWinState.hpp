#pragma once

#include "features/minislot/mode/MiniSlotState.hpp"
#include "presentation/effects/IEffectsService.hpp"

namespace Features::MiniSlot {

// Shows that the win is safe now, whether the player took it or a joker did.
class MiniSlotTakeWinState : public MiniSlotState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

protected:
    void ShowTakenWin();

private:
    engine::Inject<Presentation::IEffectsService> _effectsService;
};

}
