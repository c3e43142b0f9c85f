#pragma once

#include "engine/config/Config.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/excavation/rules/ExcavationSaveData.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"

namespace Features::Excavation {

// What a tap has brought to light.
struct ExcavationFind {
    std::optional<int> Figure; // by its place in the stage
    bool IsStageComplete = false;
};

// The stage that the player digs in. All that a tap changes is saved with it.
class ExcavationRuntimeService final : public engine::Object,
                                       public SaveSystem::ISaveReader<ExcavationStorageData>,
                                       public SaveSystem::ISaveWriter<ExcavationStorageData> {
public:
    // Goes on with the stage as it was left, or hides the stones of a new one.
    void Prepare();

    int CurrentStageIndex() const { return _saveData.CurrentStageIndex; }
    const StageData& CurrentStage() const { return _config->Stages.at(std::size_t(CurrentStageIndex())); }
    const Excavation::Grid& Grid() const { return *_saveData.GridData.Grid; }
    const std::vector<ExcavationFigureData>& Figures() const { return _saveData.FigureData; }

    // A cell answers once. The last stone queues the stage's rewards and leads to the next stage, so that
    // neither is there without the other.
    ExcavationFind Open(GridPosition position);

    void ReadSave(const ExcavationStorageData* data) override {
        _saveData = data ? data->ExcavationSaveData : ExcavationSaveData();
    }
    void WriteSave(ExcavationStorageData& data) override { data.ExcavationSaveData = _saveData; }

private:
    std::vector<GridPosition> FigureSizes() const;
    bool IsStageInProgress() const;
    std::optional<int> GetFigureToClaim();
    bool AllFiguresClaimed() const;
    void GiveRewards();
    void SetNextStage();

    ExcavationSaveData _saveData;
    engine::Config<ExcavationConfig> _config;
    engine::Inject<ExcavationNakamaSaveLoadService> _storage;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
};

// Binds the stage and its save for each game.
void InstallExcavation(engine::Scope& scope);

}
