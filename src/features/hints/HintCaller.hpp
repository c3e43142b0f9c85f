#pragma once

#include "features/hints/HintTooltip.hpp"

namespace Features::Hints {

// On an icon: a touch tells what the icon stands for.
class HintCaller : public engine::Component, public engine::IPointerDownHandler {
public:
    void OnPointerDown(const engine::PointerEvent&) override { HintShow(); }

protected:
    virtual void HintShow() = 0;
    engine::Inject<HintTooltip> _hintTooltip;
};

}
