#include "features/blackjack/states/EarlyBet.hpp"

#include "engine/ui/LastTap.hpp"

namespace Features::BlackJack {

using namespace engine;
using namespace Presentation;

Task<> EarlyBet::OnTap() {
    if (_inputService->CanInput()) // the table hears it
        co_return;
    if (!co_await LastTap::Current().Wait([this] { return _gameService->HandCardsCount() == 0; }))
        co_return;
    _soundsService->PlayAudio(SoundsGroupName::BlackJack, AudioClipName::BlackJackPlayMultiplierButton,
                              SoundType::Sound);
    _betPopUp.ShowNext();
}

}
