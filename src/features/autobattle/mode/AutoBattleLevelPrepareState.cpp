#include "features/autobattle/mode/AutoBattleLevelPrepareState.hpp"

#include "features/autobattle/mode/AutoBattleResolveWaitForSpinState.hpp"

namespace Features::AutoBattle {

using namespace engine;
using namespace Presentation;

Task<> AutoBattleLevelPrepareState::Enter(CancellationToken token) {
    _board->Show();
    _soundsService->PlayAudio(SoundsGroupName::AutoBattle, AudioClipName::AutoBattleMusic, SoundType::Music);
    StateMachine().ConfirmInitialization();
    _exit->HideCover();
    _board->EnablePlaceHolders(StateMachine().CancellationToken()); // the next state begins at once
    return EnterNext<AutoBattleResolveWaitForSpinState>(token);
}

}
