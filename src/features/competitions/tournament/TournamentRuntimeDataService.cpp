#include "features/competitions/tournament/TournamentRuntimeDataService.hpp"

namespace Features::Competitions {

using namespace engine;

TournamentSaveData& TournamentRuntimeDataService::TournamentData() const {
    if (TournamentSaveData* run = _runs->Find(_runId))
        return *run;
    throw Cancelled();
}

TournamentMemberData& TournamentRuntimeDataService::TournamentPlayerData() const {
    if (TournamentMemberData* player = FindPlayer(TournamentData().TournamentMembersData))
        return *player;
    throw std::out_of_range("The player is no member of the tournament " + _runId);
}

Task<> TournamentRuntimeDataService::ConfirmOpenWindow() {
    if (!std::exchange(TournamentData().GameContentEntityNotifyData.FirstTimeOpenedWindow, true))
        co_await _runs->Save();
}

}
