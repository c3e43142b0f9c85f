#include "features/competitions/tournament/TournamentPayout.hpp"

#include "features/competitions/tournament/TournamentRanking.hpp"
#include "features/globalevents/EventCalendarContainer.hpp"
#include "foundation/values/CurrentTime.hpp"
#include "logging/Log.hpp"

namespace Features::Competitions {

using namespace engine;
using GlobalEvents::EventCalendarContainer;
using GlobalEvents::EventCalendarData;

void TournamentPayout::Know(EventCalendarData run) { _knownRuns.insert(_knownRuns.begin(), std::move(run)); }

std::vector<EventCalendarData> TournamentPayout::EndedRuns() const {
    std::vector<EventCalendarData> known = _knownRuns;
    if (const auto* calendar =
            _globalBalanceService->Get<EventCalendarContainer>(EventCalendarContainer::Events))
        std::ranges::copy(calendar->Get(), std::back_inserter(known));
    std::vector<EventCalendarData> ended;
    for (const std::string& id : _runs->Ids()) {
        const auto run = std::ranges::find(known, id, GlobalEvents::GenerateId);
        if (run == known.end())
            Log::Tournament::Warn("Tournament with {} is in no calendar and waits", id);
        else if (run->EndDate > Foundation::CurrentTime::Now())
            Log::Tournament::Debug("Tournament with {} in progress", id);
        else
            ended.push_back(*run);
    }
    return ended;
}

std::optional<TournamentResult> TournamentPayout::Pay(const EventCalendarData& run) {
    const std::string id = GenerateId(run);
    TournamentSaveData* saved = _runs->Find(id);
    if (!saved)
        return std::nullopt;
    const TournamentMemberData* player = FindPlayer(saved->TournamentMembersData);
    std::optional<TournamentResult> result;
    if (player && player->Score >= saved->ScoreNeedToStart) {
        Log::Tournament::Debug("Tournament with {} is ended", id);
        result = Settle(run, *saved);
    } else
        Log::Tournament::Debug("Skip tournament rewards for : {}", id);
    _runs->Remove(id);
    _runs->Save();
    return result;
}

TournamentResult TournamentPayout::Settle(const EventCalendarData& run, TournamentSaveData& saved) {
    const std::string id = GenerateId(run);
    _claims->ClaimReached(id, saved);
    SortMembersByScore(saved.TournamentMembersData, 1);
    const int place = FindPlayer(saved.TournamentMembersData)->Number;
    const Rewards::RewardsList rewards = RewardsOf(saved, place);
    auto reason = Foundation::MetaDataCreator::Create("Tournament reward", run.GameContentID);
    reason.CallId = "tournament " + id;
    _giveoutRewardsService->AddReward(rewards, reason);
    _analyticService->TournamentDone(place);
    return {saved, place, rewards};
}

}
