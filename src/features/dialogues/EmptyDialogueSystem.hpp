#pragma once

#include "features/dialogues/IDialogueSystemService.hpp"

namespace Features::Dialogues {

// For a game in which nobody talks.
class EmptyDialogueSystem final : public engine::Object, public IDialogueSystemService {
public:
    engine::Task<> PlayDialogue(std::string) override { return {}; }
    engine::Task<> PlayTutorialDialogue(Presentation::StageId) override { return {}; }
    void ForceCancelDialogue() override {}
    engine::Task<> PlayTutorialDialogueWithoutHide(Presentation::StageId) override { return {}; }
    engine::Event<>& DialogueStageChanged() override { return _dialogueStageChanged; }
    engine::Task<> CancelDialogue() override { return {}; }

private:
    engine::Event<> _dialogueStageChanged;
};

}
