#include "features/autobattle/mode/AutoBattleShowState.hpp"

#include "features/autobattle/mode/AutoBattleResolveWaitForSpinState.hpp"
#include "logging/Log.hpp"

namespace Features::AutoBattle {

using namespace engine;

Task<> AutoBattleShowState::Enter(CancellationToken token) {
    try {
        co_await Play(token);
        co_return;
    } catch (const Cancelled&) {
        throw;
    } catch (const std::exception& error) {
        Log::AutoBattle::Error("A step of the battle was broken off: {}", error.what());
    }
    _board->Show();
    FightPanel().Show();
    FightPanel().ShowLevel();
    EnterNext<AutoBattleResolveWaitForSpinState>(token);
}

}
