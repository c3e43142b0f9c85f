#pragma once

#include "engine/ui/Button.hpp"
#include "engine/ui/CanvasGroup.hpp"
#include "engine/ui/Pointer.hpp"
#include "ui/panels/PanelBase.hpp"

namespace Features::Kingdom {

class ObserveMetaGamePanel final : public Ui::PanelBase, public engine::IDragHandler {
public:
    engine::Ref<engine::Button> ReturnButton;
    // Leads back to the player's kingdom; seen only when that is out of sight.
    engine::Ref<engine::Button> PlayerIcon;
    engine::Ref<engine::CanvasGroup> PlayerIconGroup;
    // Pixels downwards since the last time.
    engine::Event<float> Dragged;

    void OnDrag(const engine::PointerEvent& event) override { Dragged.Raise(event.Delta.y); }

private:
    BOOST_DESCRIBE_CLASS(ObserveMetaGamePanel, (), (ReturnButton, PlayerIcon, PlayerIconGroup), (), ())
};

}
