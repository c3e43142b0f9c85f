#include "features/kingdom/boom/KingdomBoomBuildMetaState.hpp"

#include "features/kingdom/build/BuildMetaResolveRewardsState.hpp"

namespace Features::Kingdom {

using namespace engine;

Task<> KingdomBoomBuildMetaState::Enter(CancellationToken) {
    _service->BringPrizeTo(*_gameModesService->BlackJack());
    StateMachine().RemoveState<KingdomBoomBuildMetaState>();
    StateMachine().EnterState<BuildMetaResolveRewardsState>();
    return {};
}

}
