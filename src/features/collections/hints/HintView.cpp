#include "features/collections/hints/HintView.hpp"

#include "engine/layout/LayoutGroup.hpp"

#include <algorithm>

namespace Features::Collections {

using namespace engine;

void HintView::Initialize(const std::vector<HintLine>& lines) {
    for (const HintLine& line : lines)
        _line.Instantiate<RewardHintMonoComponent>(_groupRect->Holder()).Initialize(line);
    LayoutGroup::RebuildBelow(_groupRect->Holder());
    _window->SetSize(_groupRect->Get<LayoutGroup>()->PreferredSize());
}

void HintView::PlaceAbove(const RectTransform& target) {
    constexpr float gap = 12, edge = 20;
    const Rect icon = target.Rectangle();
    const Vector3 top = target.ToWorld().Point({icon.Center().x, icon.Max().y});
    const Vector2 place = GetRect().ToLocal().Point(top).XY();
    const float room = std::max((GetRect().Size().x - _window->Size().x) / 2 - edge, 0.0f);
    const float x = std::clamp(place.x, -room, room);
    _window->SetAnchoredPosition({x, place.y + gap + _bottomArrow->Size().y});
    _bottomArrow->SetAnchoredPosition({place.x - x, _bottomArrow->AnchoredPosition().y});
}

Task<> HintView::HideHint() {
    if (std::exchange(_isHiding, true))
        co_return;
    co_await _animation->PlayToEnd(_hideAnimation, DestroyToken());
    Holder().Destroy();
}

}
