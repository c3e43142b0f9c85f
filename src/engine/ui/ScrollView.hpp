#pragma once

#include "engine/base/Event.hpp"
#include "engine/ui/Pointer.hpp"

namespace engine {

// Moves a content that is larger than its own rectangle with the finger: it glides on when let go, and
// springs back at its ends.
class ScrollView final : public Component,
                         public IPointerDownHandler,
                         public IBeginDragHandler,
                         public IDragHandler,
                         public IEndDragHandler,
                         public IWheelHandler {
public:
    // Each time the content has moved, with the normalised position.
    Event<Vector2> Moved;

    void SetDirections(bool isHorizontal, bool isVertical);
    const Ref<RectTransform>& Content() const { return _content; }
    // The finger can be ignored for a while; the position can still be set.
    void SetDraggable(bool isDraggable) { _isDraggable = isDraggable; }

    // From (0, 0), at the left and the bottom, to (1, 1).
    Vector2 NormalizedPosition() const;
    void SetNormalizedPosition(Vector2 position);
    void StopMovement() { _velocity = {}; }

    void OnDisabled() override { _isDragging = false; } // it won't hear how the drag ends
    void OnPointerDown(const PointerEvent& event) override;
    void OnBeginDrag(const PointerEvent& event) override;
    void OnDrag(const PointerEvent& event) override;
    bool CanBeDragged() const override;
    bool IsGliding() const override;
    void OnEndDrag(const PointerEvent& event) override;
    void OnWheel(const PointerEvent& event, float steps) override;
    void OnLateUpdate() override;

private:
    // How far the content may still move right and up; below 0 it has moved beyond its end.
    Vector2 LowerRoom() const;
    Vector2 UpperRoom() const;
    // The way back into its bounds.
    Vector2 Overshoot() const;
    Vector2 Allowed(Vector2 way) const;
    void MoveBy(Vector2 way);

    Ref<RectTransform> _content;
    bool _isHorizontal = false;
    bool _isVertical = true;
    bool _isDraggable = true;
    // The share of its speed that the content keeps in a second.
    float _glide = 0.05f;

    bool _isDragging = false;
    Vector2 _velocity;
    Vector2 _draggedThisFrame;
    Vector2 _lastPosition;

    BOOST_DESCRIBE_CLASS(ScrollView, (), (), (), (_content, _isHorizontal, _isVertical, _isDraggable, _glide))
};

}
