#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "features/competitions/tournament/TournamentClaims.hpp"
#include "features/competitions/tournament/TournamentRuns.hpp"
#include "features/globalevents/EventCalendarData.hpp"

namespace Features::Competitions {

// How a tournament has ended for the player.
struct TournamentResult {
    TournamentSaveData Run; // with the last places
    int Place = 0;
    Rewards::RewardsList Rewards;
};

// Pays tournaments that are over, also those that ended while the game was closed. One that the calendar
// doesn't know any more waits until it does.
class TournamentPayout final : public engine::Object {
public:
    // A run that no calendar has, or that ends at another time than there, such as one that a tester started.
    // The last word on a run holds.
    void Know(GlobalEvents::EventCalendarData run);
    std::vector<GlobalEvents::EventCalendarData> EndedRuns() const;
    // Queues the prizes and forgets the tournament at once; showing it comes after. None when the player had
    // too few points.
    std::optional<TournamentResult> Pay(const GlobalEvents::EventCalendarData& run);

private:
    TournamentResult Settle(const GlobalEvents::EventCalendarData& run, TournamentSaveData& saved);

    std::vector<GlobalEvents::EventCalendarData> _knownRuns;
    engine::Inject<TournamentRuns> _runs;
    engine::Inject<TournamentClaims> _claims;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Balance::IGlobalBalanceService> _globalBalanceService;
    engine::Inject<Boot::IAnalyticService> _analyticService;
};

}
