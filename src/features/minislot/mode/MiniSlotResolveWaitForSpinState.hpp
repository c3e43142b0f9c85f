#pragma once

#include "features/minislot/mode/MiniSlotState.hpp"
#include "presentation/tutorial/ITutorialService.hpp"

namespace Features::MiniSlot {

// Says how the player is waited for.
class MiniSlotResolveWaitForSpinState final : public MiniSlotState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    bool IsTaught(Presentation::StageId stage) const {
        return _tutorialService->GetTutorialStage(stage).IsCompleted;
    }
    engine::Inject<Ui::Haste> _haste;
    engine::Inject<Presentation::ITutorialService> _tutorialService;
};

}
