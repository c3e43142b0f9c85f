#include "ui/widgets/PopIn.hpp"

#include "engine/animation/Motions.hpp"

namespace Ui {

using namespace engine;

void PopIn::Play() {
    const RectTransform* list = Holder().Rect();
    float delay = _delay;
    for (const auto& child : Holder().Children()) {
        if (child->IsDoomed() || !child->IsActiveItself())
            continue;
        const RectTransform* rect = child->Rect();
        const bool isRow = list && rect && rect->Size().x > list->Size().x * 0.8f; // no room to swing beyond
        ScaleTo(child->GetTransform(), 1, 0.22f)
            .SetFrom(Vector3::All(0))
            .SetEase(isRow ? Ease::OutSine : Ease::OutBack)
            .SetDelay(delay);
        delay += _interval;
    }
}

}
