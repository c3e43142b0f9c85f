#include "ui/menu/MenuPanelAnimationComponent.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/Together.hpp"
#include "engine/ui/Fades.hpp"

namespace Ui {

using namespace engine;

namespace {

// The menu swings back a little when it has arrived.
constexpr float restingPlace = 15;
constexpr float placeBesideScreen = 1400;

}

Task<> MenuPanelAnimationComponent::Show() {
    const CancellationToken token = GetToken();
    Get<CanvasGroup>()->Alpha = 1;
    co_await WhenAll(
        FadeTo(Group(), 1, _showTime).SetFrom(0).SetId(Holder().Name() + " ShowFade").Wait(token),
        Slide(0, _showTime, Ease::OutCubic, " ShowAnimation", token));
    co_await Slide(restingPlace, _shakeTime, Ease::Linear, " ShowShake", token);
}

void MenuPanelAnimationComponent::ForceShow() {
    CanvasFadeAnimations::ForceShow();
    Get<CanvasGroup>()->Alpha = 1;
    _backgroundRect->SetAnchoredPosition({});
}

Task<> MenuPanelAnimationComponent::Hide() {
    const CancellationToken token = GetToken();
    co_await Slide(0, _shakeTime, Ease::OutCubic, " HideFade", token);
    co_await WhenAll(FadeTo(Group(), 0, _hideTime).SetId(Holder().Name() + " HideFade").Wait(token),
                     Slide(placeBesideScreen, _hideTime, Ease::OutCubic, " HideAnimation", token));
}

void MenuPanelAnimationComponent::ForceHide() {
    CanvasFadeAnimations::ForceHide();
    Get<CanvasGroup>()->Alpha = 0; // the drawer beside the screen too, while its pictures are read
    _backgroundRect->SetAnchoredPosition(_panelStartPosition);
}

Task<> MenuPanelAnimationComponent::Slide(float x, float seconds, Ease ease, const char* suffix,
                                          CancellationToken token) {
    return MoveAnchoredXTo(*_backgroundRect, x, seconds)
        .SetEase(ease)
        .SetId(Holder().Name() + suffix)
        .Wait(std::move(token));
}

}
