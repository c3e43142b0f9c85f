#include "ui/widgets/FillBarVertical.hpp"

#include "engine/animation/Motions.hpp"

namespace Ui {

using namespace engine;

void FillBarVertical::SetBarSize(float size, float duration, float delay) {
    CleanUp();
    _tween = ResizeTo(_barImage->GetRect(), {_fillBarSize.x, size}, duration)
                 .SetDelay(delay)
                 .SetId("FillBarVertical " + _barImage->Holder().Name());
}

void FillBarVertical::SetBarSizeForce(float size) {
    CleanUp();
    _barImage->GetRect().SetSizeDelta({_fillBarSize.x, size});
}

}
