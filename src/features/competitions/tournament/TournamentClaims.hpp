#pragma once

#include "boot/IAnalyticService.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/competitions/tournament/ProgressTrack.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "tools/api/IGameSimulator.hpp"

namespace Features::Competitions {

// Queues the rewards that a tournament's points have reached, each once, whatever ends the game meanwhile.
// The caller saves the tournament after it.
class TournamentClaims final : public engine::Object {
public:
    std::vector<ProgressStep> ClaimReached(const std::string& runId, TournamentSaveData& run);
    // The CallId of its last reward; those on the way begin with it.
    static std::string ClaimId(const std::string& runId, const TournamentSaveData& run);

private:
    void Queue(const std::string& claimId, const TournamentProgressRewardData& claimed);

    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Tools::IGameSimulator> _gameSimulator;
    engine::Inject<Boot::IAnalyticService> _analyticService;
};

}
