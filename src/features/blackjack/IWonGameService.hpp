#pragma once

#include "rewards/kinds/GameModeType.hpp"

#include <cstdint>
#include <optional>

namespace Features::BlackJack {

// A game in another mode that a drawn hand has won.
struct WonGame {
    Rewards::GameModeType Mode{};
    std::int64_t Bet = 1;
    // What it pays, with the bet. They came to the purse with the hand's stake, so nothing can take them
    // away.
    std::int64_t Coins = 0;
};

// Hands a won game over to its mode:
//     const auto game = _gameModesService->BlackJack()->Resolve<IWonGameService>()->Take();
// The mode tells the player what he has won; the coins fly into his purse when he is back at the table.
// A mode that pays more than that adds the difference.
class IWonGameService {
public:
    virtual ~IWonGameService() = default;
    // Once for each game; none on a visit to which no hand has led.
    virtual std::optional<WonGame> Take() = 0;
    // The bet for which the player is in the mode, however the table's bet changes meanwhile. From Take on.
    virtual std::int64_t VisitBet() const = 0;
    // What a visit has paid in the end, for the odds of the next hands and for the simulator.
    virtual void Report(Rewards::GameModeType mode, std::int64_t bet, std::int64_t payout) = 0;
};

}
