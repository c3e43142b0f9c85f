#include "ui/panels/CanvasFadeAnimations.hpp"

#include "engine/ui/Fades.hpp"

namespace Ui {

using namespace engine;

Task<> CanvasFadeAnimations::Show() {
    const CancellationToken token = GetToken();
    co_await FadeTo(Group(), 1, _showTime)
        .SetFrom(0)
        .SetDelay(_delayBeforeShow)
        .SetId(Group().Holder().Name() + " ShowFade")
        .Wait(token);
}

Task<> CanvasFadeAnimations::Hide() { return Fade(0, _hideTime, " Hide"); }

Task<> CanvasFadeAnimations::Fade(float alpha, float seconds, const char* suffix) {
    const CancellationToken token = GetToken();
    co_await FadeTo(Group(), alpha, seconds).SetId(Group().Holder().Name() + suffix).Wait(token);
}

CancellationToken CanvasFadeAnimations::GetToken() {
    _animation.Cancel();
    _animation = {};
    return _animation.Token();
}

CanvasGroup& CanvasFadeAnimations::Group() {
    if (!_canvasGroup)
        _canvasGroup = Get<CanvasGroup>();
    return *_canvasGroup;
}

void CanvasFadeAnimations::SetAlpha(float alpha) {
    _animation.Cancel();
    Group().Alpha = alpha;
}

}
