#pragma once

#include "features/minigames/bets/BetText.hpp"
#include "features/plinko/rules/PlinkoDataService.hpp"
#include "rewards/wallet/Wallet.hpp"

namespace Features::Plinko {

// How many balls the player drops at once. Each visit begins with the smallest bet.
class PlinkoMultiplyBallsService final : public engine::Object {
public:
    engine::Event<> OnUpdateValue;

    int CurrentValue() const { return Steps().Rows().at(std::size_t(_indexMultiplier)).Multiplier; }
    int IndexMultiplier() const { return _indexMultiplier; }
    std::string Text() const {
        return MiniGames::BetText(CurrentValue(), Steps().Rows(), Balls(), "icons/ball");
    }
    // Not for nothing: a ball that is kept becomes coins.
    bool CanDrop() const { return Balls() >= CurrentValue() && !_dataService->AreAllPrizesWon(); }
    // The player can't bet more, and more than a little.
    bool IsMaxBet() const;

    // To the next step, from the last one back to the first.
    void IncrementValue();
    // Takes a smaller bet when the balls don't pay this one. False when they didn't.
    bool UpdateValue();
    // The bet of a ball that falls again.
    void Choose(int balls);

private:
    const PlinkoMultipliersContainer& Steps() const { return *_dataService->Tables().Multipliers; }
    std::int64_t Balls() const;
    void SetStep(int step);

    int _indexMultiplier = 0;
    engine::Inject<PlinkoDataService> _dataService;
    engine::Inject<Rewards::Wallet> _wallet;
};

}
