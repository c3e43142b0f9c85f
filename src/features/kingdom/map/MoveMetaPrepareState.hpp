#pragma once

#include "features/kingdom/map/MoveMetaGameLoopState.hpp"
#include "foundation/states/StateMachine.hpp"

namespace Features::Kingdom {

// The balloon waits at the finished kingdom.
class MoveMetaPrepareState final : public MapState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
};

}
