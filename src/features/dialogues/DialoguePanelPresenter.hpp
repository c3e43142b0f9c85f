#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/dialogues/DialoguePanel.hpp"
#include "features/dialogues/DialogueSystemConfig.hpp"
#include "features/dialogues/IDialogueSystemService.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::Dialogues {

class DialoguePanelPresenter final : public Ui::PanelPresenter<DialoguePanel> {
public:
    void SetupDialogue(std::vector<DialoguePart> parts) { _parts = std::move(parts); }
    engine::Task<> Initialize() override;
    // Types one line after another; the player skips each.
    engine::Task<> Play();

private:
    void ShowCharacter(const DialoguePart& part);
    engine::Task<> Type(std::string text, engine::CancellationToken token);

    std::vector<DialoguePart> _parts;
    engine::Inject<IDialogueSystemService> _dialogueSystemService;
};

}
