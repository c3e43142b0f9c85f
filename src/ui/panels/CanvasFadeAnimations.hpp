#pragma once

#include "engine/reflection/Reflection.hpp"
#include "engine/ui/CanvasGroup.hpp"
#include "ui/panels/IPanelAnimation.hpp"

namespace Ui {

// Lets a panel appear and vanish by its opacity.
class CanvasFadeAnimations : public engine::Component, public IPanelAnimation {
public:
    void Initialize() override {}
    engine::Task<> Show() override;
    void ForceShow() override { SetAlpha(1); }
    engine::Task<> Hide() override;
    void ForceHide() override { SetAlpha(0); }
    void Cleanup() override { _animation.Cancel(); }

protected:
    // Ends the running animation where it is.
    engine::CancellationToken GetToken();
    engine::Task<> Fade(float alpha, float seconds, const char* suffix);
    engine::CanvasGroup& Group();

    float _showTime = 0.25f;
    float _hideTime = 0.25f;

private:
    void SetAlpha(float alpha);

    engine::Ref<engine::CanvasGroup> _canvasGroup; // its own object's when none is named
    float _delayBeforeShow = 0;
    engine::CancellationSource _animation;

    BOOST_DESCRIBE_CLASS(CanvasFadeAnimations, (), (), (_showTime, _hideTime),
                         (_canvasGroup, _delayBeforeShow))
};

}
