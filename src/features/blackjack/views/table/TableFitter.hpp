#pragma once

#include "boot/camera/ICameraService.hpp"
#include "engine/drawing/SpriteRenderer.hpp"
#include "engine/scopes/Inject.hpp"
#include "presentation/components/SceneFit.hpp"

namespace Features::BlackJack {

// Fits the table into the screen. On a taller one the deck comes down towards the thumb; on a tablet the hand
// grows, and the bet button stays at the edge.
class TableFitter final : public engine::Component {
public:
    void OnEnabled() override { OnUpdate(); }
    void OnUpdate() override;

private:
    // To a screen that is so many times as wide as the usual one.
    void FitBackground(float width);

    engine::Ref<engine::Transform> _table, _hand, _lowerPart, _betButton;
    engine::Ref<engine::SpriteRenderer> _background;
    Presentation::SceneFit _fit;
    engine::Inject<Boot::ICameraService> _cameraService;
    BOOST_DESCRIBE_CLASS(TableFitter, (), (), (), (_table, _hand, _lowerPart, _betButton, _background))
};

}
