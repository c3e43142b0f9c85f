#include "features/blackjack/states/BlackJackCalculateState.hpp"

#include "features/blackjack/cards/ResultCalculator.hpp"
#include "features/blackjack/states/BlackJackResolveEventsState.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> BlackJackCalculateState::Enter(CancellationToken token) {
    const int value = _gameService->CalculateHandValue();
    if (value > ResultCalculator::MaxResult)
        co_await Tolerate(_table->TremblingScore());
    _scoreCounter->Set(value);
    EnterNext<BlackJackResolveEventsState>(token);
}

}
