#pragma once

#include "features/blackjack/IBlackJackGameService.hpp"
#include "features/blackjack/IBlackJackScreen.hpp"
#include "features/blackjack/ICardLayoutService.hpp"
#include "features/blackjack/ICardViewService.hpp"
#include "features/blackjack/cards/ScoreCounter.hpp"
#include "features/blackjack/states/BlackJackState.hpp"
#include "presentation/tutorial/ITutorialService.hpp"

namespace Features::BlackJack {

// Opens the table. A new player sees nothing but the deck.
class BlackJackPrepareGameState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<IBlackJackGameService> _gameService;
    engine::Inject<ScoreCounter> _scoreCounter;
    engine::Inject<ICardLayoutService> _cardLayoutService;
    engine::Inject<ICardViewService> _cardViewService;
    engine::Inject<IBlackJackScreen> _screen;
    engine::Inject<Presentation::ITutorialService> _tutorialService;
};

}
