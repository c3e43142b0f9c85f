#include "features/blackjack/panel/SlideIn.hpp"

#include "engine/ui/Fades.hpp"

namespace Features::BlackJack {

using namespace engine;

void SlideIn::OnStarted() {
    constexpr double seconds = 0.2;
    const Vector2 place = GetRect().AnchoredPosition();
    ChangeOf<Vector2, RectTransform>(
        GetRect(), [](const RectTransform& part) { return part.AnchoredPosition(); },
        [](RectTransform& part, const Vector2& at) { part.SetAnchoredPosition(at); }, place, seconds)
        .SetFrom(place + _from)
        .SetEase(Ease::OutCubic);
    FadeTo(*_group, 1, seconds).SetFrom(0);
}

}
