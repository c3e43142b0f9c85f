#include "features/competitions/tournament/TournamentClaims.hpp"

#include "tools/api/SimulationCustomData.hpp"

#include <fmt/format.h>

namespace Features::Competitions {

std::vector<ProgressStep> TournamentClaims::ClaimReached(const std::string& runId, TournamentSaveData& run) {
    std::vector<ProgressStep> steps = ProgressTrack(run).Advance();
    for (const ProgressStep& step : steps)
        if (step.Claimed) {
            Queue(ClaimId(runId, run), *step.Claimed);
            _analyticService->TournamentClaimReward(step.Slot);
        }
    return steps;
}

std::string TournamentClaims::ClaimId(const std::string& runId, const TournamentSaveData& run) {
    return fmt::format("tournament {} {}", runId, run.Created.Text());
}

void TournamentClaims::Queue(const std::string& claimId, const TournamentProgressRewardData& claimed) {
    if (!claimed.Reward)
        return; // of a kind that nobody can give
    auto reason = Foundation::MetaDataCreator::Create("Tournament", "Progress");
    if (!_gameSimulator->IsSimulation()) // which claims the same ones again in each of its runs
        reason.CallId = fmt::format("{} reward {}", claimId, claimed.RewardNumber);
    _giveoutRewardsService->AddReward(claimed.Reward, reason);
    auto record = std::make_shared<Tools::SimulationCustomData>();
    record->Description = "Tournament Progress";
    record->Rewards = {claimed.Reward};
    _gameSimulator->AddLog(std::move(record));
}

}
