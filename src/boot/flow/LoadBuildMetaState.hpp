#pragma once

#include "boot/flow/LoadState.hpp"

namespace Boot {

// The kingdom's building site. Its scene stays loaded.
class LoadBuildMetaState : public LoadState {
public:
    LoadBuildMetaState() : LoadState(GlobalState::LoadBuildMetaState) {}
    engine::Task<> Enter(engine::CancellationToken token) override;
    engine::Task<> Exit(engine::CancellationToken token) override;

private:
    engine::Task<> _unloadSceneTask;
    engine::Subscription _lostErrors;
};

}
