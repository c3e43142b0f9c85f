#pragma once

#include "features/blackjack/bets/INextDeckStorage.hpp"
#include "features/blackjack/states/BlackJackState.hpp"

namespace Features::BlackJack {

// Finds the bets among which the player can choose.
class BlackJackSetupDeckLevelState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<INextDeckStorage> _nextDeckStorage;
};

}
