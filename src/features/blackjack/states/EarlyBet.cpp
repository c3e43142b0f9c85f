#include "features/blackjack/states/EarlyBet.hpp"

namespace Features::BlackJack {

using namespace Presentation;

void EarlyBet::OnTap() {
    if (_inputService->CanInput()) // the table hears it
        return;
    _soundsService->PlayAudio(SoundsGroupName::BlackJack, AudioClipName::BlackJackPlayMultiplierButton,
                              SoundType::Sound);
    _betChoice.ShowNext();
}

}
