#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/ui/Button.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::Kingdom {

// The tray below the island, with a button for each building.
class BuildMetaGamePanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::Button> HomeButton;
    engine::Ref<engine::RectTransform> Tray;
    // The parent of the buildings' buttons.
    engine::Ref<engine::SceneObject> Targets;
    // Darkens everything but what a new player is to tap.
    engine::Ref<engine::SceneObject> TutorialShade;
    engine::Ref<engine::Text> Title;

private:
    BOOST_DESCRIBE_CLASS(BuildMetaGamePanel, (), (HomeButton, Tray, Targets, TutorialShade, Title), (), ())
};

}
