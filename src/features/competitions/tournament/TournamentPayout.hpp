#pragma once

#include "features/competitions/tournament/TournamentClaims.hpp"
#include "features/competitions/tournament/TournamentRuns.hpp"

namespace Features::Competitions {

// How a tournament has ended for the player.
struct TournamentResult {
    TournamentSaveData Run; // with the last places
    int Place = 0;
    Rewards::RewardsList Rewards;
};

// Pays tournaments that are over, also those that ended while the game was closed.
class TournamentPayout final : public engine::Object {
public:
    std::vector<std::string> EndedRuns() const;
    // Queues the prizes at once, and only the first time; showing it comes after. None when the player had
    // too few points.
    std::optional<TournamentResult> Pay(const std::string& runId);
    // When the player has seen how it ended.
    void Forget(const std::string& runId);
    // Ended runs that pay nothing. Who plays no hand never comes to their end at the table. The next save
    // leaves them out.
    void ForgetUnplayed();

private:
    void Settle(const std::string& runId, TournamentSaveData& saved);

    engine::Inject<TournamentRuns> _runs;
    engine::Inject<TournamentClaims> _claims;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Boot::IAnalyticService> _analyticService;
};

}
