#pragma once

#include "engine/config/Config.hpp"
#include "features/minigames/bets/BetPayment.hpp"
#include "features/plinko/rules/BoostRewardGiver.hpp"
#include "features/plinko/rules/PlinkoConfig.hpp"
#include "features/plinko/rules/PlinkoMultiplyBallsService.hpp"
#include "rewards/giveout/RewardsPayment.hpp"

#include <map>
#include <set>

namespace Features::Plinko {

// What one ball brings, from its payment to its landing.
class PlinkoRound final : public MiniGames::BetPayment {
public:
    // The buckets' tickets have changed.
    engine::Event<> BucketsChanged;

    // Of the ball in play, and of the last one until the next falls.
    int CountTicketsPerRound() const { return _tickets; }

    // Pays a new ball. False when the server refuses, and then there is no ball.
    engine::Task<bool> Pay(int target);
    // The same for one whose flight was cut off; what was paid before isn't paid again.
    engine::Task<bool> PayAgain();
    bool IsBallInPlay() const { return _dataService->SaveData().Drop.Balls > 0; }

    // The large bumper: when its charge is gone, all buckets hold double until the ball lands.
    struct Hit {
        int Tickets = 0;
        bool IsBonus = false; // it empties the charge
    };
    Hit HitElevator();
    bool IsElevatorRunning() const { return _isElevatorRunning; }
    // A small one: when its charge is gone it gives its reward, each time until it is charged again.
    Hit HitBoost(int indexBoost);
    bool IsBoostRunning(int indexBoost) const { return _runningBoosts.contains(indexBoost); }
    void ChargeBoost(int indexBoost);

    static PlinkoBoostType KindOf(int indexBoost);

    int TicketsOf(int bucket) const;
    void Land(int bucket);
    // The one into which the last ball fell.
    int Bucket() const { return _bucket; }
    // Adds the ball's tickets to the player's.
    void End();
    // The same for one that is taken from the board. Its price comes back as the run ends.
    void BreakOff();

private:
    Bet OpenBet() const override;
    void SetPaid() override { _dataService->SaveData().Drop.IsPaid = true; }
    engine::Task<> SaveBet() override { return _dataService->Save(); }
    float ChargeOfHit(PlinkoBoostType bumper, float full) const;
    int TicketsOfHit(PlinkoBoostType bumper, bool isRunning) const;
    void Give(int indexBoost);
    int _tickets = 0;
    int _bucket = 0;
    std::map<int, int> _ballRewards; // that this ball has won, for each small bumper
    bool _isElevatorRunning = false;
    std::set<int> _runningBoosts;
    engine::Config<PlinkoConfig> _config;
    engine::Inject<PlinkoDataService> _dataService;
    engine::Inject<PlinkoMultiplyBallsService> _multiplyBallsService;
    engine::Inject<BoostRewardGiver> _boostRewardGiver;
    engine::Inject<Rewards::IRewardsStorage> _rewardsStorage;
    engine::Inject<Rewards::RewardsPayment> _rewardsPayment;
    engine::Inject<Rewards::Wallet> _wallet;
};

}
