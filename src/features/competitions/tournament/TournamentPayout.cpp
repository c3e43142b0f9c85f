#include "features/competitions/tournament/TournamentPayout.hpp"

#include "features/competitions/tournament/TournamentRanking.hpp"
#include "foundation/values/CurrentTime.hpp"
#include "logging/Log.hpp"

namespace Features::Competitions {

namespace {

// Or the record has lost him.
bool HasTooFewPoints(const TournamentSaveData& run) {
    const TournamentMemberData* player = FindPlayer(run.TournamentMembersData);
    return !player || player->Score < run.ScoreNeedToStart;
}

}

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
    if (HasTooFewPoints(*saved)) {
        Log::Tournament::Debug("Skip tournament rewards for : {}", runId);
        Forget(runId);
        return std::nullopt;
    }
    if (!saved->IsPaid)
        Settle(runId, *saved);
    const int place = FindPlayer(saved->TournamentMembersData)->Number;
    return TournamentResult{*saved, place, RewardsOf(*saved, place)};
}

void TournamentPayout::Settle(const std::string& runId, TournamentSaveData& saved) {
    Log::Tournament::Debug("Tournament with {} is ended", runId);
    _claims->ClaimReached(runId, saved);
    SortMembersByScore(saved.TournamentMembersData, 1);
    const int place = FindPlayer(saved.TournamentMembersData)->Number;
    const std::string contentId = runId.substr(0, runId.find(' ')); // its date follows
    auto reason = Foundation::MetaDataCreator::Create("Tournament reward", contentId);
    reason.CallId = TournamentClaims::ClaimId(runId, saved);
    _giveoutRewardsService->AddReward(RewardsOf(saved, place), reason);
    _analyticService->TournamentDone(place);
    saved.IsPaid = true;
    _runs->Save();
}

void TournamentPayout::ForgetUnplayed() {
    for (const std::string& id : EndedRuns())
        if (HasTooFewPoints(*_runs->Find(id)))
            _runs->Remove(id);
}

void TournamentPayout::Forget(const std::string& runId) {
    _runs->Remove(runId);
    _runs->Save();
}

}
