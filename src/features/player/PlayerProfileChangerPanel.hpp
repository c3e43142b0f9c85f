#pragma once

#include "engine/ui/Button.hpp"
#include "engine/ui/TextField.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::Player {

class PlayerProfileChangerPanel final : public Ui::PanelBase {
public:
    engine::Ref<engine::SceneObject> PlayerIconsRoot;
    engine::Ref<engine::TextField> NameField;
    engine::Ref<engine::Button> SaveButton;
    engine::Ref<engine::Text> SaveLabel;

    void OfferSave(bool isChanged) {
        SaveButton->SetInteractable(isChanged);
        SaveLabel->SetText(isChanged ? "Save" : "Saved");
    }

private:
    BOOST_DESCRIBE_CLASS(PlayerProfileChangerPanel, (), (PlayerIconsRoot, NameField, SaveButton, SaveLabel),
                         (), ())
};

}
