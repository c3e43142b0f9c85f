#include "rewards/show/GiveoutRewardsState.hpp"

#include "logging/Log.hpp"

namespace Rewards {

using namespace engine;

Task<> GiveoutRewardsState::Enter(CancellationToken token) {
    try {
        co_await Apply(token);
    } catch (const Cancelled&) { // such as by a window that somebody else has closed
        StateMachine().CancellationToken().ThrowIfCancelled();
    } catch (const std::exception& error) {
        Log::Rewards::Error("{} failed, the give-out goes on: {}", FullTypeNameOf(*this), error.what());
    }
    if (const auto next = Next())
        StateMachine().EnterState(*next);
}

}
