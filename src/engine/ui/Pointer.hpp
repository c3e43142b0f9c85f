#pragma once

#include "engine/scene/SceneObject.hpp"

namespace engine {

// A finger or the mouse, at one moment. Screen places count pixels from the upper left, with y pointing down.
struct PointerEvent {
    Vector2 Screen;
    Vector2 PressedAt;
    // The way since the last event, in pixels.
    Vector2 Delta;
    // The place in the world, and the way since the last event there, on the plane on which the press began.
    Vector3 World;
    Vector3 WorldDelta;
    // Whether the finger has moved too far for a tap.
    bool IsDragging = false;
    // What lies under the finger now; none for an empty place.
    Ref<SceneObject> Hit;
};

// What components implement to hear of the pointer. An event goes to the object that was hit, or else to the
// nearest one above it that listens; all listening components of that object hear it. The end of a press
// always goes to the object that got its beginning, when the finger is lifted or drawn off it.
class IPointerDownHandler {
public:
    virtual void OnPointerDown(const PointerEvent& event) = 0;
};
class IPointerUpHandler {
public:
    virtual void OnPointerUp(const PointerEvent& event) = 0;
};
// A press and its end on the same object, without a drag by somebody else.
class IPointerClickHandler {
public:
    virtual void OnPointerClick(const PointerEvent& event) = 0;
};
class IBeginDragHandler {
public:
    virtual void OnBeginDrag(const PointerEvent& event) = 0;
};
class IDragHandler {
public:
    virtual void OnDrag(const PointerEvent& event) = 0;
    // What can't be moved now leaves the finger to the button on which it slips.
    virtual bool CanBeDragged() const { return true; }
    // Whether it still moves from the last drag. A finger that comes down on it stops it, and taps nothing.
    virtual bool IsGliding() const { return false; }
};
class IEndDragHandler {
public:
    virtual void OnEndDrag(const PointerEvent& event) = 0;
};
class IWheelHandler {
public:
    virtual void OnWheel(const PointerEvent& event, float steps) = 0;
};

}
