#include "ui/widgets/PopIn.hpp"

#include "engine/animation/Motions.hpp"

namespace Ui {

using namespace engine;

void PopIn::Play() {
    float delay = _delay;
    for (const auto& child : Holder().Children()) {
        if (child->IsDoomed() || !child->IsActiveItself())
            continue;
        ScaleTo(child->GetTransform(), 1, 0.22f)
            .SetFrom(Vector3::All(0))
            .SetEase(Ease::OutBack)
            .SetDelay(delay);
        delay += _interval;
    }
}

}
