#pragma once

#include "features/blackjack/IBlackJackGameService.hpp"
#include "features/blackjack/IBlackJackTable.hpp"
#include "features/blackjack/cards/ScoreCounter.hpp"
#include "features/blackjack/states/BlackJackState.hpp"

namespace Features::BlackJack {

// All cards of the hand are drawn. A total over 21 trembles.
class BlackJackCalculateState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<IBlackJackGameService> _gameService;
    engine::Inject<IBlackJackTable> _table;
    engine::Inject<ScoreCounter> _scoreCounter;
};

}
