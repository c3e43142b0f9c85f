#include "features/kingdom/build/BuildMetaResolveRewardsState.hpp"

#include "features/kingdom/IFinishedKingdomState.hpp"
#include "features/kingdom/build/BuildMetaBiomeDoneState.hpp"

namespace Features::Kingdom {

using namespace engine;

Task<> BuildMetaResolveRewardsState::Enter(CancellationToken token) {
    if (const auto event = StateMachine().FindStateType<IFinishedKingdomState>())
        return StateMachine().EnterState(*event);
    return EnterNext<BuildMetaBiomeDoneState>(token);
}

}
