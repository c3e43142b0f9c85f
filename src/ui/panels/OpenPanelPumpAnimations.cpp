#include "ui/panels/OpenPanelPumpAnimations.hpp"

#include "engine/animation/Motions.hpp"

namespace Ui {

using namespace engine;

Task<> OpenPanelPumpAnimations::Show() {
    ForceShow();
    const CancellationToken token = GetToken();
    Transform& root = _pumpRoot ? *_pumpRoot : GetTransform();
    Sequence pump;
    pump.Append(ScaleTo(root, 1.03f, _showTime).SetFrom({0.97f, 0.97f, 0.97f}))
        .Append(ScaleTo(root, 1, _showTime))
        .SetId(Group().Holder().Name() + " Pump Show")
        .LinkTo(Holder());
    co_await pump.Wait(token);
}

}
