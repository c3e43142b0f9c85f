#pragma once

#include "engine/base/Object.hpp"
#include "features/blackjack/IWonGameService.hpp"
#include "features/hunt/DuckHuntRewardsScenario.hpp"
#include "features/hunt/IDuckHuntRuntimeService.hpp"

namespace Features::Hunt {

// The current hunt: its shots and what they have brought. Each hunt has its own.
class DuckHuntRuntimeService final : public engine::Object, public IDuckHuntRuntimeService {
public:
    // The hand that led here; none for a visit without one.
    std::optional<BlackJack::WonGame> WonGame;
    std::int64_t Bet = 1;
    DuckHuntRewardsScenario RewardsScenario;

    // What the next shot pays, counted at once: nothing that is shown afterwards changes it.
    DuckHuntShotReward Shoot();

    int Attempts() const { return _attempts; }
    bool IsOver() const { return _attempts == shotsOfAHunt; }
    // Before the bet.
    std::int64_t Reward() const { return _reward; }

    int MaxAttempts() const override { return shotsOfAHunt; }
    int HitsCount() const override { return _hits; }
    bool HasMiss() const override { return _hits < _attempts; }

private:
    int _attempts = 0;
    int _hits = 0;
    std::int64_t _reward = 0;
};

}
