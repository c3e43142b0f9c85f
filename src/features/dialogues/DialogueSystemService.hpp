#pragma once

#include "engine/config/Config.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/dialogues/DialogueSystemConfig.hpp"
#include "features/dialogues/IDialogueSystemService.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::Dialogues {

class DialogueSystemService final : public engine::Object, public IDialogueSystemService {
public:
    // Ends when the player has skipped the last line; the panel stays.
    engine::Task<> PlayDialogue(std::string key) override;
    engine::Task<> PlayTutorialDialogue(Presentation::StageId stageId) override;
    void ForceCancelDialogue() override;
    engine::Task<> PlayTutorialDialogueWithoutHide(Presentation::StageId stageId) override;
    engine::Event<>& DialogueStageChanged() override { return _dialogueStageChanged; }
    engine::Task<> CancelDialogue() override;

private:
    engine::Event<> _dialogueStageChanged;
    engine::Config<DialogueSystemConfig> _config;
    engine::Inject<Ui::IPanelService> _panelService;
};

void InstallDialogues(engine::Scope& scope);
void AddDialoguePanel();

}
