#include "boot/modes/GameModesService.hpp"

namespace Boot {

using namespace engine;

Task<> GameModesService::WaitForInitializationOf(GlobalState loadState, CancellationToken token) {
    const Place& machine = Of(loadState);
    const auto isInitialized = [&machine] { return machine && machine->Initialized(); };
    token.ThrowIfCancelled();
    if (!isInitialized())
        co_await Until(isInitialized, token);
}

}
