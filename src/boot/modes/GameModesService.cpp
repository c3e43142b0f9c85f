#include "boot/modes/GameModesService.hpp"

namespace Boot {

using namespace engine;

Task<> GameModesService::WaitForInitializationOf(Place& (IGameModesService::*mode)(),
                                                 CancellationToken token) {
    co_await Until(
        [this, mode] {
            const Place& machine = (this->*mode)();
            return machine && machine->Initialized();
        },
        token);
}

}
