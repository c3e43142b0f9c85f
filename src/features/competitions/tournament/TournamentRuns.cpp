#include "features/competitions/tournament/TournamentRuns.hpp"

#include "features/competitions/tournament/TournamentRanking.hpp"

namespace Features::Competitions {

void TournamentRuns::Remove(const std::string& runId) {
    for (auto& [id, run] : std::exchange(_runs, {}))
        if (id != runId)
            _runs[id] = std::move(run);
}

std::vector<std::string> TournamentRuns::Ids() const {
    std::vector<std::string> ids;
    for (const auto& [id, run] : _runs)
        ids.push_back(id);
    return ids;
}

engine::Task<> TournamentRuns::Clear() {
    co_await _saveLoadService->Clear();
    _runs = {};
}

void TournamentRuns::ReadSave(const TournamentStorageData* data) {
    _runs = data ? data->TournamentSaveData : decltype(_runs)();
    for (auto& [id, run] : _runs)
        if (TournamentMemberData* player = FindPlayer(run.TournamentMembersData)) {
            const int promised = std::exchange(run.PromisedScore, 0); // the game has ended in the raid
            player->Score += promised;
            run.AllProgressScoreCount += promised;
        }
}

}
