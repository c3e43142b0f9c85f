#include "features/competitions/tournament/TournamentService.hpp"

namespace Features::Competitions {

using namespace engine;

// What was reached just before the game ended last time is claimed now.
Task<> TournamentService::Activate() {
    if (!_runtimeDataService->HasTournament())
        _runs->Add(_runtimeDataService->RunId(), _generator->Generate(_type, _progressType));
    TournamentSaveData& run = _runtimeDataService->TournamentData();
    run.EndDate = _run->ContentData().EndDate;
    run.Context = _run->ContentData().Context;
    for (auto* prizes : {&run.TournamentProgressRewards, &run.PairRewards})
        for (TournamentProgressRewardData& prize : *prizes)
            _rewardTypeExtensions->Refresh(prize.Reward);
    UpdatePlayerMember();
    ClaimReached();
    _payout->ForgetUnplayed();
    return Save();
}

void TournamentService::IncreasePlayerScore(int count) {
    _runtimeDataService->TournamentPlayerData().Score += count;
    _runtimeDataService->TournamentData().AllProgressScoreCount += count;
    _runtimeDataService->TournamentData().PromisedScore = 0;
    _runtimeDataService->CurrentGiveScoreCount = count;
    SortMembers();
    Save();
}

void TournamentService::PromiseScore(int count) {
    if (!_runtimeDataService->HasTournament()) // it has just been paid
        return;
    _runtimeDataService->TournamentData().PromisedScore = count;
    Save();
}

Task<> TournamentService::ForceReset() {
    co_await _runs->Clear();
    co_await Activate();
    SortMembers();
}

// The bar begins anew behind the last reward below these points.
Task<> TournamentService::ForceSetData(int points) {
    TournamentSaveData& run = _runtimeDataService->TournamentData();
    run.AllProgressScoreCount = points;
    _runtimeDataService->TournamentPlayerData().Score = points;
    for (TournamentProgressRewardData& reward : run.TournamentProgressRewards)
        reward.IsCompleted = reward.RequiredScore < points;
    ProgressTrack(run).FillStrip();
    return Save();
}

void TournamentService::SortMembers() {
    SortMembersByScore(_runtimeDataService->TournamentData().TournamentMembersData,
                       _timeService->GetProgress());
    _playersWasSorted.Raise();
}

std::vector<ProgressStep> TournamentService::ClaimReached() {
    if (!_runtimeDataService->HasJoined())
        return {};
    return _claims->ClaimReached(_runtimeDataService->RunId(), _runtimeDataService->TournamentData());
}

void TournamentService::UpdatePlayerMember() {
    _runtimeDataService->TournamentPlayerData().PlayerName = _playerService->Data().Name;
}

}
