#pragma once

#include "engine/ui/Button.hpp"

namespace Features::Player {

// One of the pictures that the player can choose.
class PlayerProfileSelectIconView final : public engine::Component {
public:
    engine::Ref<engine::Button> SelectedIconButton;

    void SetIcon(engine::SpriteHandle icon) { _icon->SetSprite(std::move(icon)); }
    void SetSelected(bool isSelected) {
        _selectedBackground->Holder().SetActive(isSelected);
        _selectedTickIcon->Holder().SetActive(isSelected);
        _unSelectedBackground->Holder().SetActive(!isSelected);
    }

private:
    engine::Ref<engine::Image> _icon, _selectedBackground, _unSelectedBackground, _selectedTickIcon;

    BOOST_DESCRIBE_CLASS(PlayerProfileSelectIconView, (), (SelectedIconButton), (),
                         (_icon, _selectedBackground, _unSelectedBackground, _selectedTickIcon))
};

}
