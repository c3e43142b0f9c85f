#pragma once

#include "engine/scopes/Inject.hpp"
#include "foundation/states/StateMachine.hpp"

namespace Features::Kingdom {

// The base of the steps on the building site.
class BuildMetaState : public Foundation::State {
protected:
    // Unless the player has left meanwhile.
    template <class Next>
    engine::Task<> EnterNext(const engine::CancellationToken& token) {
        return token.IsCancelled() ? engine::Task<>() : StateMachine().EnterState<Next>();
    }
};

}
