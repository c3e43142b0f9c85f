#include "features/blackjack/states/BlackJackBootstrapState.hpp"

#include "features/blackjack/states/BlackJackSetupDeckLevelState.hpp"

namespace Features::BlackJack {

using namespace engine;
using namespace Presentation;

Task<> BlackJackBootstrapState::Enter(CancellationToken) {
    _inputService->LockInput();
    _payment->ComeToTable();
    _luckyService->SetupCardsProbabilities();
    _screen->EnableScene();
    _soundsService->PlayAudio(SoundsGroupName::MainGameplay, AudioClipName::MainGamePlayAmbient,
                              SoundType::Music);
    return StateMachine().EnterState<BlackJackSetupDeckLevelState>();
}

}
