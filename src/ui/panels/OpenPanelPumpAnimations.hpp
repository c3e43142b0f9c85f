#pragma once

#include "engine/scene/Transform.hpp"
#include "ui/panels/CanvasFadeAnimations.hpp"

namespace Ui {

// Lets a panel grow out of nothing, a little beyond its size, and fade when it goes.
class OpenPanelPumpAnimations final : public CanvasFadeAnimations {
public:
    OpenPanelPumpAnimations() {
        _showTime = 0.09f; // of each of the two steps
        _hideTime = 0.1f;
    }
    engine::Task<> Show() override;
    void ForceShow() override;
    engine::Task<> Hide() override { return Fade(0, _hideTime, " Pump Hide"); }

private:
    engine::Transform& PumpRoot() const { return _pumpRoot ? *_pumpRoot : GetTransform(); }

    engine::Ref<engine::Transform> _pumpRoot; // its own object when none is named

    BOOST_DESCRIBE_CLASS(OpenPanelPumpAnimations, (CanvasFadeAnimations), (), (), (_pumpRoot))
};

}
