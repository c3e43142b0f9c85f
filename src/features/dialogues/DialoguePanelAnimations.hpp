#pragma once

#include "engine/drawing/Image.hpp"
#include "ui/panels/CanvasFadeAnimations.hpp"

namespace Features::Dialogues {

// Lets the character come in from the right while the box with his words grows.
class DialoguePanelAnimations final : public Ui::CanvasFadeAnimations {
public:
    engine::Task<> Show() override;
    engine::Task<> Hide() override;

private:
    // Beyond the edge of the screen.
    float StartX() const;

    engine::Ref<engine::Image> _characterIcon, _dialogueBackground, _background;
    engine::Ref<engine::Transform> _characterNameObject;
    engine::Ref<engine::CanvasGroup> _dialogueGroup;

    BOOST_DESCRIBE_CLASS(DialoguePanelAnimations, (CanvasFadeAnimations), (), (),
                         (_characterIcon, _dialogueBackground, _background, _characterNameObject,
                          _dialogueGroup))
};

}
