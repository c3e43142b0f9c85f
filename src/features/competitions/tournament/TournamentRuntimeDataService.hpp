#pragma once

#include "features/competitions/ITournamentRuntimeDataService.hpp"
#include "features/competitions/tournament/TournamentRanking.hpp"
#include "features/competitions/tournament/TournamentRuns.hpp"
#include "features/globalevents/IGameContentEntityNotifyDataProvider.hpp"

namespace Features::Competitions {

// The tournament that runs now, and what the table has still to show of it.
class TournamentRuntimeDataService final : public engine::Object,
                                           public ITournamentRuntimeDataService,
                                           public GlobalEvents::IGameContentEntityNotifyDataProvider {
public:
    void Construct(std::string runId) { _runId = std::move(runId); }
    const std::string& RunId() const { return _runId; }
    // Not when the record has lost its members.
    bool HasTournament() const {
        TournamentSaveData* run = _runs->Find(_runId);
        return run && FindPlayer(run->TournamentMembersData);
    }
    // Who still asks for them when it was paid is cancelled.
    TournamentSaveData& TournamentData() const;
    TournamentMemberData& TournamentPlayerData() const;
    // Whether the player has the points that a prize needs.
    bool HasJoined() const { return TournamentPlayerData().Score >= TournamentData().ScoreNeedToStart; }

    engine::Ref<Foundation::Actor>& TournamentButton() override { return _tournamentButton; }
    engine::Task<> ConfirmOpenWindow() override;
    GlobalEvents::GameContentEntityNotifyData GetNotify() const override {
        return TournamentData().GameContentEntityNotifyData;
    }

    // Of the last gain, until the table shows it.
    int CurrentGiveScoreCount = 0;
    // While its way along the bar is shown.
    int CurrentGiveScoreForFill = 0;

private:
    std::string _runId;
    engine::Ref<Foundation::Actor> _tournamentButton;
    engine::Inject<TournamentRuns> _runs;
};

}
