#include "boot/modes/GameModesService.hpp"

namespace Boot {

using namespace engine;

Task<> GameModesService::WaitForInitializationOf(Place& (IGameModesService::*mode)(),
                                                 CancellationToken token) {
    const auto isInitialized = [this, mode] {
        const Place& machine = (this->*mode)();
        return machine && machine->Initialized();
    };
    token.ThrowIfCancelled();
    if (!isInitialized())
        co_await Until(isInitialized, token);
}

}
