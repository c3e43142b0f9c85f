#pragma once

#include "boot/flow/StartState.hpp"

namespace Boot {

// Loads the two scenes that stay for the whole run, and warms the others up.
class LoadGameModesSceneState final : public StartState {
    engine::Task<> Run(engine::CancellationToken token) override;
    // Out of the first scene, so that it outlives it.
    void MoveLoadingScreen();
};

}
