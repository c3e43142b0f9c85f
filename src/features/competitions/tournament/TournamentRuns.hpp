#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/competitions/tournament/TournamentNakamaSaveLoadService.hpp"

namespace Features::Competitions {

// Keeps all tournaments of the player until he has seen their end, whichever of them runs now. Only the
// payout removes one.
class TournamentRuns final : public engine::Object,
                             public SaveSystem::ISaveReader<TournamentStorageData>,
                             public SaveSystem::ISaveWriter<TournamentStorageData> {
public:
    // None when it hasn't begun or its end was seen. The next Add makes it invalid.
    TournamentSaveData* Find(const std::string& runId) { return _runs.Find(runId); }
    void Add(const std::string& runId, TournamentSaveData run) { _runs[runId] = std::move(run); }
    void Remove(const std::string& runId);
    std::vector<std::string> Ids() const;
    engine::Task<> Save() { return _saveLoadService->Save(); }
    engine::Task<> Clear();

    void ReadSave(const TournamentStorageData* data) override;
    void WriteSave(TournamentStorageData& saveData) override { saveData.TournamentSaveData = _runs; }

private:
    engine::OrderedMap<std::string, TournamentSaveData> _runs;
    engine::Inject<TournamentNakamaSaveLoadService> _saveLoadService;
};

}
