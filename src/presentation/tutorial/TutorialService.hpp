#pragma once

#include "boot/IAnalyticService.hpp"
#include "engine/config/Config.hpp"
#include "engine/scopes/Inject.hpp"
#include "presentation/tutorial/ITutorialService.hpp"
#include "presentation/tutorial/TutorialConfig.hpp"
#include "savesystem/IPlayerSaveLoadService.hpp"
#include "savesystem/PlayerGlobalSaveData.hpp"

namespace Presentation {

class TutorialService final : public engine::Object,
                              public ITutorialService,
                              public SaveSystem::ISaveReader<SaveSystem::PlayerGlobalSaveData>,
                              public SaveSystem::ISaveWriter<SaveSystem::PlayerGlobalSaveData> {
public:
    TutorialStage GetTutorialStage(StageId stageId) override;
    engine::Task<> CompleteTutorial(StageId stageId) override;
    bool IsActiveTutorial() const override { return _isActiveTutorial; }
    void Activate() override { _isActiveTutorial = true; }
    void DeActivate() override { _isActiveTutorial = false; }
    engine::Task<> DecompleteTutorial(StageId stageId) override;
    engine::Task<> Initialize() override;

    void ReadSave(const SaveSystem::PlayerGlobalSaveData* data) override;
    void WriteSave(SaveSystem::PlayerGlobalSaveData& saveData) override;

private:
    // None when neither the player's save nor the configuration has it.
    TutorialStage* Find(StageId stageId);
    TutorialStage& Known(StageId stageId);

    engine::Inject<SaveSystem::IPlayerSaveLoadService> _playerSaveLoadService;
    engine::Inject<Boot::IAnalyticService> _analyticService;
    engine::Config<TutorialConfig> _config;
    std::vector<TutorialStage> _tutorialStages;
    bool _isActiveTutorial = true;
};

}
