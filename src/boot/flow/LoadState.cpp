#include "boot/flow/LoadState.hpp"

#include "logging/Log.hpp"

namespace Boot {

using namespace engine;

Task<> LoadState::LeadBackAfterFailure(Task<> beginning, CancellationToken token) {
    try {
        co_await beginning;
        co_return;
    } catch (const Cancelled&) {
        throw;
    } catch (const std::exception& error) {
        if (token.IsCancelled())
            co_return; // the player has left meanwhile
        Log::Gameplay::Error("{} has failed, the table comes back: {}", Mode().SceneName, error.what());
    }
    LeadBack();
}

void LoadState::LeadBack() {
    _loadingScreen->FastHide();
    _gameStateMachine->EnterState(GlobalState::LoadDefaultState);
}

}
