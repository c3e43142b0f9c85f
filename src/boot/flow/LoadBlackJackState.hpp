#pragma once

#include "boot/flow/LoadState.hpp"

namespace Boot {

// The table. Its scene stays loaded.
class LoadBlackJackState final : public LoadState {
public:
    LoadBlackJackState() : LoadState(GlobalState::LoadBlackJackState) {}
    engine::Task<> Enter(engine::CancellationToken token) override;
    engine::Task<> Exit(engine::CancellationToken token) override;

private:
    engine::Inject<engine::Scope> _container;
};

}
