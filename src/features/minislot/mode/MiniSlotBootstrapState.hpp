#pragma once

#include "boot/modes/SceneService.hpp"
#include "features/minislot/mode/MiniSlotGameSceneComponentsProvider.hpp"
#include "features/minislot/mode/MiniSlotState.hpp"

namespace Features::MiniSlot {

// The player comes to the machine as he left it.
class MiniSlotBootstrapState final : public MiniSlotState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<Boot::ISceneService<MiniSlotGameSceneComponentsProvider>> _sceneService;
};

}
