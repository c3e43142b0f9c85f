#pragma once

#include "features/minislot/mode/MiniSlotState.hpp"
#include "features/progression/IQuestService.hpp"
#include "presentation/effects/IEffectsService.hpp"

namespace Features::MiniSlot {

// The coins' bar is full: from now on spins are free, until the player takes his win or a golden joker does.
class MiniSlotEnterBonusGameState final : public MiniSlotState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<Progression::IQuestService> _questService;
    engine::Inject<Presentation::IEffectsService> _effectsService;
};

}
