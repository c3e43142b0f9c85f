#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/ui/Button.hpp"
#include "features/dialogues/IDialogueSystemService.hpp"
#include "ui/panels/PanelBase.hpp"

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

}
