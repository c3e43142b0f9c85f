#pragma once

#include "engine/tasks/Task.hpp"
#include "presentation/tutorial/TutorialStage.hpp"

namespace Presentation {

// Remembers what the player has been taught. The tasks end when that is saved.
class ITutorialService {
public:
    virtual ~ITutorialService() = default;
    // Stages that nobody configured read as completed, and while tutorials are off all do.
    virtual TutorialStage GetTutorialStage(StageId stageId) = 0;
    virtual engine::Task<> CompleteTutorial(StageId stageId) = 0;
    virtual bool IsActiveTutorial() const = 0;
    virtual void Activate() = 0;
    virtual void DeActivate() = 0;
    // Lets a stage play again, such as in each run of an event.
    virtual engine::Task<> DecompleteTutorial(StageId stageId) = 0;
    virtual engine::Task<> Initialize() = 0;
};

}
