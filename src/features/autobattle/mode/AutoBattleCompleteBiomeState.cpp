#include "features/autobattle/mode/AutoBattleCompleteBiomeState.hpp"

namespace Features::AutoBattle {

using namespace engine;

Task<> AutoBattleCompleteBiomeState::Enter(CancellationToken) {
    _autoRollService->AutoRollEnabled().SetValue(false);
    _run->Deactivate(); // goes on when this state's scene is gone
    return {};
}

}
