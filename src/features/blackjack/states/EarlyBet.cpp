#include "features/blackjack/states/EarlyBet.hpp"

#include "engine/ui/LastTap.hpp"

namespace Features::BlackJack {

using namespace engine;
using namespace Presentation;

Task<> EarlyBet::OnTap() {
    if (_inputService->CanInput()) // the table hears it
        co_return;
    const int taps = ++_tapsInARow;
    const bool isStillMeant =
        co_await LastTap::Current().Wait([this] { return !IsHandPlayed(); }, LastTap::AsLongAsItTakes);
    if (taps != _tapsInARow)
        co_return; // the next one counts this one too
    _tapsInARow = 0;
    if (!isStillMeant)
        co_return;
    _soundsService->PlayAudio(SoundsGroupName::BlackJack, AudioClipName::BlackJackPlayMultiplierButton,
                              SoundType::Sound);
    for (int tap = 0; tap < taps; ++tap)
        _betPopUp.ShowNext();
}

bool EarlyBet::IsHandPlayed() const {
    const bool isOnItsWay = !_inputService->CanInput() && !_cardsToDraw->Cards.empty();
    return isOnItsWay || _gameService->HandCardsCount() > 0;
}

}
