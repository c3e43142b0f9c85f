#include "engine/ui/ScrollView.hpp"

#include "engine/scene/World.hpp"

#include <algorithm>
#include <cmath>

namespace engine {

namespace {

// The content's corners, seen from the view.
Rect ContentRect(const RectTransform& content, const RectTransform& view) {
    const Matrix4 toView = view.ToLocal() * content.ToWorld();
    const Rect own = content.Rectangle();
    const Vector2 min = toView.Point(Vector3(own.Min())).XY(), max = toView.Point(Vector3(own.Max())).XY();
    return {min.x, min.y, max.x - min.x, max.y - min.y};
}

}

void ScrollView::SetDirections(bool isHorizontal, bool isVertical) {
    _isHorizontal = isHorizontal;
    _isVertical = isVertical;
}

Vector2 ScrollView::LowerRoom() const {
    const Rect view = GetRect().Rectangle(), content = ContentRect(*_content, GetRect());
    return view.Min() - content.Min();
}

Vector2 ScrollView::UpperRoom() const {
    const Rect view = GetRect().Rectangle(), content = ContentRect(*_content, GetRect());
    return content.Max() - view.Max();
}

Vector2 ScrollView::Allowed(Vector2 way) const {
    return {_isHorizontal ? way.x : 0, _isVertical ? way.y : 0};
}

Vector2 ScrollView::Overshoot() const {
    const Vector2 lower = LowerRoom(), upper = UpperRoom();
    const auto back = [](float lowerRoom, float upperRoom, bool isFromTop) {
        if (lowerRoom + upperRoom <= 0) // all of it fits: it rests at its beginning
            return isFromTop ? -upperRoom : lowerRoom;
        return lowerRoom < 0 ? lowerRoom : upperRoom < 0 ? -upperRoom : 0;
    };
    return Allowed({back(lower.x, upper.x, false), back(lower.y, upper.y, true)});
}

Vector2 ScrollView::NormalizedPosition() const {
    if (!_content)
        return {};
    const Vector2 lower = LowerRoom(), upper = UpperRoom();
    const auto share = [](float lowerRoom, float upperRoom) {
        return lowerRoom + upperRoom <= 0 ? 0 : lowerRoom / (lowerRoom + upperRoom);
    };
    return {share(lower.x, upper.x), share(lower.y, upper.y)};
}

void ScrollView::SetNormalizedPosition(Vector2 position) {
    if (!_content)
        return;
    StopMovement();
    const Vector2 lower = LowerRoom(), upper = UpperRoom();
    const auto way = [](float lowerRoom, float upperRoom, float share) {
        return lowerRoom + upperRoom <= 0 ? 0 : lowerRoom - (lowerRoom + upperRoom) * share;
    };
    MoveBy(Allowed({way(lower.x, upper.x, position.x), way(lower.y, upper.y, position.y)}));
}

void ScrollView::MoveBy(Vector2 way) {
    if (way != Vector2())
        _content->SetAnchoredPosition(_content->AnchoredPosition() + way);
}

void ScrollView::OnPointerDown(const PointerEvent&) { StopMovement(); }

void ScrollView::OnBeginDrag(const PointerEvent&) {
    _isDragging = _isDraggable;
    _draggedThisFrame = {};
}

void ScrollView::OnDrag(const PointerEvent& event) {
    if (!_isDragging || !_content)
        return;
    // How long a pixel is on the canvas follows from the view's own size on the screen.
    const Matrix4 toLocal = GetTransform().ToLocal();
    auto way = toLocal.Direction(event.WorldDelta).XY();
    const Vector2 overshoot = Overshoot();
    if (overshoot.x * way.x < 0)
        way.x *= 0.4f; // beyond its end the content follows unwillingly
    if (overshoot.y * way.y < 0)
        way.y *= 0.4f;
    way = Allowed(way);
    MoveBy(way);
    _draggedThisFrame += way;
}

bool ScrollView::CanBeDragged() const {
    constexpr float visibly = 10; // units; what is hardly longer than the view shows nothing new
    if (!_isDraggable || !_content)
        return false;
    const Vector2 room = LowerRoom() + UpperRoom();
    return (_isHorizontal && room.x > visibly) || (_isVertical && room.y > visibly);
}

bool ScrollView::IsGliding() const {
    constexpr float visibly = 100; // units a second; slower, it carries nothing away from under the finger
    return _velocity.Length() > visibly;
}

void ScrollView::OnEndDrag(const PointerEvent&) { _isDragging = false; }

void ScrollView::OnWheel(const PointerEvent&, float steps) {
    if (!_content)
        return;
    StopMovement();
    MoveBy(Allowed({steps * 120, -steps * 120}));
}

void ScrollView::OnLateUpdate() {
    if (!_content)
        return;
    const float seconds = float(Holder().GetWorld().Loop().UnscaledDeltaTime());
    if (_isDragging) {
        if (seconds > 0)
            _velocity = Mix(_velocity, _draggedThisFrame / seconds, 0.5f);
        _draggedThisFrame = {};
    } else {
        const Vector2 overshoot = Overshoot();
        if (overshoot.x != 0)
            _velocity.x = 0;
        if (overshoot.y != 0)
            _velocity.y = 0;
        _velocity *= std::pow(_glide, seconds);
        if (_velocity.Length() < 10)
            _velocity = {};
        const float pull = overshoot.Length() < 0.5f ? 1 : 1 - std::exp(-12 * seconds);
        MoveBy(_velocity * seconds + overshoot * pull);
    }
    const Vector2 position = _content->AnchoredPosition();
    if (position != std::exchange(_lastPosition, position))
        Moved.Raise(NormalizedPosition());
}

}
