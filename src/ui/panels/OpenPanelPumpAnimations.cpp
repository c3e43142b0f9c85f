/*
 * Plays a panel's way in: the first step fades it in while it grows from 0.85 to 1.03 of its size,
 * and the second settles it at 1.
 */
#include "ui/panels/OpenPanelPumpAnimations.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/ui/Fades.hpp"

namespace Ui {

using namespace engine;

Task<> OpenPanelPumpAnimations::Show() {
    const CancellationToken token = GetToken();
    Sequence pump;
    pump.Append(FadeTo(Group(), 1, _showTime).SetFrom(0).SetEase(Ease::OutSine))
        .Join(ScaleTo(PumpRoot(), 1.03f, _showTime).SetFrom(Vector3::All(0.85f)).SetEase(Ease::OutSine))
        .Append(ScaleTo(PumpRoot(), 1, _showTime).SetEase(Ease::InOutSine))
        .SetId(Group().Holder().Name() + " Pump Show")
        .LinkTo(Holder());
    co_await pump.Wait(token);
}

// Also sets the scale at which Show ends, so that a panel shown at once has its full size.
void OpenPanelPumpAnimations::ForceShow() {
    CanvasFadeAnimations::ForceShow();
    PumpRoot().SetLocalScale(Vector3::One());
}

}
