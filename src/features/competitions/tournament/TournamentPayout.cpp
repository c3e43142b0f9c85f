#include "features/competitions/tournament/TournamentPayout.hpp"

#include "features/competitions/tournament/TournamentRanking.hpp"
#include "foundation/values/CurrentTime.hpp"
#include "logging/Log.hpp"

namespace Features::Competitions {

std::vector<std::string> TournamentPayout::EndedRuns() const {
    std::vector<std::string> ended;
    for (const std::string& id : _runs->Ids())
        if (_runs->Find(id)->EndDate <= Foundation::CurrentTime::Now())
            ended.push_back(id);
        else
            Log::Tournament::Debug("Tournament with {} in progress", id);
    return ended;
}

std::optional<TournamentResult> TournamentPayout::Pay(const std::string& runId) {
    TournamentSaveData* saved = _runs->Find(runId);
    if (!saved)
        return std::nullopt;
    const TournamentMemberData* player = FindPlayer(saved->TournamentMembersData);
    std::optional<TournamentResult> result;
    if (player && player->Score >= saved->ScoreNeedToStart) {
        Log::Tournament::Debug("Tournament with {} is ended", runId);
        result = Settle(runId, *saved);
    } else
        Log::Tournament::Debug("Skip tournament rewards for : {}", runId);
    _runs->Remove(runId);
    _runs->Save();
    return result;
}

TournamentResult TournamentPayout::Settle(const std::string& runId, TournamentSaveData& saved) {
    _claims->ClaimReached(runId, saved);
    SortMembersByScore(saved.TournamentMembersData, 1);
    const int place = FindPlayer(saved.TournamentMembersData)->Number;
    const Rewards::RewardsList rewards = RewardsOf(saved, place);
    const std::string contentId = runId.substr(0, runId.find(' ')); // its date follows
    auto reason = Foundation::MetaDataCreator::Create("Tournament reward", contentId);
    reason.CallId = TournamentClaims::ClaimId(runId, saved);
    _giveoutRewardsService->AddReward(rewards, reason);
    _analyticService->TournamentDone(place);
    return {saved, place, rewards};
}

}
