#include "boot/modes/GameModesService.hpp"

namespace Boot {

using namespace engine;

Task<> GameModesService::WaitForInitializationOf(GlobalState loadState, CancellationToken token) {
    const Place& machine = Of(loadState);
    co_await Until([&machine] { return machine && machine->Initialized(); }, token);
}

}
