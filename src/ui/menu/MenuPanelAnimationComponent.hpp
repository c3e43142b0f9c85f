#pragma once

#include "engine/animation/Ease.hpp"
#include "engine/math/Vector.hpp"
#include "engine/scene/Transform.hpp"
#include "ui/panels/CanvasFadeAnimations.hpp"

namespace Ui {

// Slides the menu in from the right while the screen behind it darkens.
class MenuPanelAnimationComponent final : public CanvasFadeAnimations {
public:
    MenuPanelAnimationComponent() {
        _showTime = 0.2f;
        _hideTime = 0.18f;
    }
    void Initialize() override { ForceHide(); }
    engine::Task<> Show() override;
    void ForceShow() override;
    engine::Task<> Hide() override;
    void ForceHide() override;

private:
    engine::Task<> Slide(float x, float seconds, engine::Ease ease, const char* suffix,
                         engine::CancellationToken token);

    engine::Ref<engine::RectTransform> _backgroundRect;
    float _shakeTime = 0.05f;
    engine::Vector2 _panelStartPosition{1400, 0};

    BOOST_DESCRIBE_CLASS(MenuPanelAnimationComponent, (CanvasFadeAnimations), (), (),
                         (_backgroundRect, _shakeTime, _panelStartPosition))
};

}
