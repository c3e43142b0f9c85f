#include "presentation/tutorial/TutorialService.hpp"

#include "logging/Log.hpp"

#include <algorithm>

namespace Presentation {

using namespace engine;

Task<> TutorialService::Initialize() {
    _isActiveTutorial = !_config->IsSkipTutorial;
    const bool isNewPlayer = _tutorialStages.empty();
    for (const StageId stageId : _config->Stages) {
        if (Find(stageId))
            continue;
        if (!isNewPlayer)
            Log::Tutorial::Debug("Add new stage {0}", NameOf(stageId));
        _tutorialStages.push_back({stageId});
    }
    return _playerSaveLoadService->Save();
}

TutorialStage* TutorialService::Find(StageId stageId) {
    const auto stage = std::ranges::find(_tutorialStages, stageId, &TutorialStage::Id);
    return stage == _tutorialStages.end() ? nullptr : &*stage;
}

TutorialStage& TutorialService::Known(StageId stageId) {
    if (TutorialStage* stage = Find(stageId))
        return *stage;
    throw std::out_of_range("There is no tutorial stage " + NameOf(stageId));
}

TutorialStage TutorialService::GetTutorialStage(StageId stageId) {
    TutorialStage* stage = Find(stageId);
    if (!stage) {
        Log::Tutorial::Warn("Cant find stage {0}", NameOf(stageId));
        return {stageId, true};
    }
    if (!_isActiveTutorial)
        stage->IsCompleted = true;
    return *stage;
}

Task<> TutorialService::CompleteTutorial(StageId stageId) {
    Log::Tutorial::Debug("Complete tutorial {0}", NameOf(stageId));
    Known(stageId).IsCompleted = true;
    if (std::ranges::all_of(_tutorialStages, &TutorialStage::IsCompleted))
        _analyticService->TrackTutorialCompleted();
    else
        _analyticService->TrackTutorialStep(stageId);
    return _playerSaveLoadService->Save();
}

Task<> TutorialService::DecompleteTutorial(StageId stageId) {
    Log::Tutorial::Debug("Decomplete tutorial {0}", NameOf(stageId));
    Known(stageId).IsCompleted = false;
    return _playerSaveLoadService->Save();
}

void TutorialService::ReadSave(const SaveSystem::PlayerGlobalSaveData* data) {
    _tutorialStages.clear();
    if (!data || !data->TutorialStages)
        return;
    for (const auto& [id, isCompleted] : *data->TutorialStages)
        if (!Find(StageId(id)))
            _tutorialStages.push_back({StageId(id), isCompleted});
}

void TutorialService::WriteSave(SaveSystem::PlayerGlobalSaveData& saveData) {
    auto& saved = saveData.TutorialStages.emplace();
    for (const TutorialStage& stage : _tutorialStages)
        saved.push_back({int(stage.Id), stage.IsCompleted});
}

}
