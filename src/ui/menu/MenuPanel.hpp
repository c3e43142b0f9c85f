#pragma once

#include "engine/ui/Button.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Ui {

// Slides in from the side and leads to everything that has no place on the table.
class MenuPanel final : public PanelBase {
public:
    engine::Ref<engine::SceneObject> ButtonsRoot;
    engine::Ref<engine::Button> ProfileChangeButton;
    engine::Ref<engine::SceneObject> CloseButton;

private:
    BOOST_DESCRIBE_CLASS(MenuPanel, (), (ButtonsRoot, ProfileChangeButton, CloseButton), (), ())
};

}
