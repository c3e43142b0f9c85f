#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/ui/Button.hpp"
#include "features/dialogues/DialogueSystemConfig.hpp"
#include "features/player/IDialogueSystemService.hpp"
#include "ui/panels/PanelPresenter.hpp"

namespace Features::Dialogues {

// Somebody beside a box with his words.
class DialoguePanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::Image> Portrait;
    engine::Ref<engine::Text> CharacterName;
    engine::Ref<engine::Text> Speech;
    engine::Ref<engine::Button> SkipButton;

private:
    BOOST_DESCRIBE_CLASS(DialoguePanel, (), (Portrait, CharacterName, Speech, SkipButton), (), ())
};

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
    engine::Inject<Player::IDialogueSystemService> _dialogueSystemService;
};

}
