#include "features/blackjack/states/BlackJackChangeSetNextDeckState.hpp"

#include "features/blackjack/states/BlackJackResolveGameLoopState.hpp"

namespace Features::BlackJack {

using namespace engine;
using namespace Presentation;

Task<> BlackJackChangeSetNextDeckState::Enter(CancellationToken token) {
    _soundsService->PlayAudio(SoundsGroupName::BlackJack, AudioClipName::BlackJackPlayMultiplierButton,
                              SoundType::Sound);
    _betChoice.Raise();
    EnterNext<BlackJackResolveGameLoopState>(token);
    return {};
}

}
