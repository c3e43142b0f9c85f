#include "features/blackjack/states/EarlyBet.hpp"

#include "engine/tasks/FrameLoop.hpp"

#include <utility>

namespace Features::BlackJack {

using namespace engine;
using namespace Presentation;

Task<> EarlyBet::OnTap() {
    if (_inputService->CanInput()) // the table hears it
        co_return;
    if (_waitingTaps++ > 0)
        co_return; // the first one raises the bet for all
    if (IsHandPlayed())
        co_await Until([this] { return !IsHandPlayed(); }, _scope->Token());
    _soundsService->PlayAudio(SoundsGroupName::BlackJack, AudioClipName::BlackJackPlayMultiplierButton,
                              SoundType::Sound);
    for (int taps = std::exchange(_waitingTaps, 0); taps > 0; --taps)
        _betPopUp.ShowNext();
}

bool EarlyBet::IsHandPlayed() const {
    const bool isOnItsWay = !_inputService->CanInput() && !_cardsToDraw->Cards.empty();
    return isOnItsWay || _gameService->HandCardsCount() > 0;
}

}
