#pragma once

#include "boot/modes/SceneService.hpp"
#include "features/minislot/mode/MiniSlotGameSceneComponentsProvider.hpp"
#include "features/minislot/mode/MiniSlotState.hpp"

namespace Features::MiniSlot {

// Whatever has led away from the machine: its panel goes before its scene does.
class MiniSlotCleanUpState final : public MiniSlotState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<Boot::ISceneService<MiniSlotGameSceneComponentsProvider>> _sceneService;
};

}
