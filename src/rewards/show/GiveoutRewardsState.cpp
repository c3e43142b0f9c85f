/*
 * Runs a step's Apply so that its failure is tolerated, then enters the state that Next names, if
 * there is one.
 */
#include "rewards/show/GiveoutRewardsState.hpp"

#include "foundation/tasks/Tolerate.hpp"

namespace Rewards {

using namespace engine;

Task<> GiveoutRewardsState::Enter(CancellationToken token) {
    co_await Foundation::Tolerate<Log::Rewards>(
        FullTypeNameOf(*this) + " failed, the give-out goes on:", [this, token] { return Apply(token); },
        StateMachine().CancellationToken());
    // Asked after Apply, as the answer can depend on what that has left in the storage.
    if (const auto next = Next())
        StateMachine().EnterState(*next);
}

}
