#include "boot/flow/LoadState.hpp"

#include "engine/tasks/FrameLoop.hpp"
#include "engine/tasks/LostErrors.hpp"
#include "logging/Log.hpp"

namespace Boot {

using namespace engine;

namespace {

Task<> FailWith(std::exception_ptr error, CancellationToken token) {
    co_await NextFrame(std::move(token));
    std::rethrow_exception(error);
}

}

Subscription LoadState::LeadBackAfterLostErrors(CancellationToken token) {
    return LostErrors().Subscribe([this, token](const std::exception_ptr& error) {
        LeadBackAfterFailure(FailWith(error, token), token);
    });
}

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
