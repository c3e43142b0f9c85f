#pragma once

#include "features/blackjack/ICardLayoutService.hpp"
#include "features/blackjack/ICardViewService.hpp"
#include "features/blackjack/cards/ScoreCounter.hpp"
#include "features/blackjack/states/BlackJackState.hpp"

namespace Features::BlackJack {

// Clears the last hand away.
class BlackJackReloadState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<ICardLayoutService> _cardLayoutService;
    engine::Inject<ICardViewService> _cardViewService;
    engine::Inject<ScoreCounter> _scoreCounter;
};

}
