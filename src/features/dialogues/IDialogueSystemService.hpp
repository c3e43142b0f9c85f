#pragma once

#include "engine/base/Event.hpp"
#include "engine/tasks/Task.hpp"

#include <string>

namespace Presentation {
enum class StageId;
}

namespace Features::Dialogues {

// Lets a character talk to the player.
class IDialogueSystemService {
public:
    virtual ~IDialogueSystemService() = default;
    virtual engine::Task<> PlayDialogue(std::string key) = 0;
    virtual engine::Task<> PlayTutorialDialogue(Presentation::StageId stageId) = 0;
    virtual void ForceCancelDialogue() = 0;
    virtual engine::Task<> PlayTutorialDialogueWithoutHide(Presentation::StageId stageId) = 0;
    // Before every line but the first.
    virtual engine::Event<>& DialogueStageChanged() = 0;
    virtual engine::Task<> CancelDialogue() = 0;
};

}
