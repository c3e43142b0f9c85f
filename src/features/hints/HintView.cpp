#include "features/hints/HintView.hpp"

#include "engine/layout/LayoutGroup.hpp"
#include "features/hints/RewardHintMonoComponent.hpp"
#include "ui/components/CloseButtonProviderMonoComponent.hpp"

#include <algorithm>

namespace Features::Hints {

using namespace engine;

void HintView::Initialize(const std::vector<HintLine>& lines) {
    for (const HintLine& line : lines)
        _line.Instantiate<RewardHintMonoComponent>(_groupRect->Holder()).Initialize(line);
    LayoutGroup::RebuildBelow(_groupRect->Holder());
    _window->SetSize(_groupRect->Get<LayoutGroup>()->PreferredSize());
}

void HintView::PlaceAt(const RectTransform& target) {
    constexpr float edge = 20;
    constexpr float overlap = 16; // the arrow reaches into the picture, not to what stands above it
    const Rect icon = target.Rectangle();
    const auto placeOf = [&](float height) {
        return GetRect().ToLocal().Point(target.ToWorld().Point({icon.Center().x, height})).XY();
    };
    const Vector2 top = placeOf(icon.Max().y), bottom = placeOf(icon.Min().y);
    const float room = std::max((GetRect().Size().x - _window->Size().x) / 2 - edge, 0.0f);
    const float x = std::clamp(top.x, -room, room);
    const auto [width, height] = _window->Size();
    const float reach = _bottomArrow->Size().y - overlap;
    const Rect above{x - width / 2, top.y + reach, width, height};
    const bool isAbove = above.Max().y <= GetRect().Rectangle().Max().y && !HidesExit(above);
    _window->SetAnchoredPosition({x, isAbove ? above.y : bottom.y - reach - height});
    Vector2 arrow{top.x - x, _bottomArrow->AnchoredPosition().y};
    if (!isAbove) {
        _bottomArrow->SetAnchors({0.5f, 1}, {0.5f, 1});
        _bottomArrow->SetLocalScale({1, -1, 1});
        arrow.y = -arrow.y;
    }
    _bottomArrow->SetAnchoredPosition(arrow);
    _resized = GetRect().SizeChanged.Subscribe([this] { HideHint(); }); // the icon lies elsewhere then
}

bool HintView::HidesExit(const Rect& area) const {
    const auto* exits = Holder().GetInParents<Ui::CloseButtonProviderMonoComponent>();
    if (!exits || exits->CloseButtons().empty())
        return false;
    const RectTransform& cross = exits->CloseButtons().front()->GetRect(); // others are the shade around
    const Vector2 center = GetRect().ToLocal().Point(cross.Position()).XY(), size = cross.Size();
    return Rect{area.x - size.x / 2, area.y - size.y / 2, area.width + size.x, area.height + size.y}.Contains(
        center);
}

Task<> HintView::HideHint() {
    if (std::exchange(_isHiding, true))
        co_return;
    co_await _animation->PlayToEnd(_hideAnimation, DestroyToken());
    Holder().Destroy();
}

}
