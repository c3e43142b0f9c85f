#pragma once

#include "engine/base/Event.hpp"
#include "engine/math/Rotation.hpp"
#include "engine/scene/Component.hpp"

namespace engine {

// Where an object is, how it is turned and how large, seen from its parent ("local") or in the world.
class Transform : public Component {
public:
    virtual Vector3 LocalPosition() const { return _localPosition; }
    virtual void SetLocalPosition(Vector3 position);
    const Rotation& LocalRotation() const { return _localRotation; }
    void SetLocalRotation(const Rotation& rotation);
    Vector3 LocalAngles() const { return _localRotation.Angles(); }
    void SetLocalAngles(Vector3 degrees) { SetLocalRotation(Rotation::FromAngles(degrees)); }
    Vector3 LocalScale() const { return _localScale; }
    void SetLocalScale(Vector3 scale);

    Vector3 Position() const { return ToWorld().Point({}); }
    void SetPosition(Vector3 position);
    Rotation WorldRotation() const;
    void SetWorldRotation(const Rotation& rotation);
    Vector3 WorldScale() const;

    // From the object's own space to the world.
    const Matrix4& ToWorld() const;
    Matrix4 ToLocal() const { return ToWorld().Inverse(); }

    // None for a root.
    Transform* Parent() const;

protected:
    friend class SceneObject;
    // The place of this object, or of one above it, has changed.
    void MarkMoved();
    // The place of the object's own origin inside its parent.
    virtual Vector3 Offset() const { return _localPosition; }
    virtual void OnParentRectChanged() {}
    void TellChildrenOfNewRect();

    Vector3 _localPosition;

private:
    Rotation _localRotation;
    Vector3 _localScale = Vector3::One();
    mutable Matrix4 _toWorld;
    mutable bool _isMoved = true;
};

// A place with a size, for everything on a canvas. The anchors are points of the parent's rectangle, from (0,
// 0) at its lower left to (1, 1); the rectangle keeps its distances from them and so follows its parent's
// size.
class RectTransform final : public Transform {
public:
    Vector2 AnchorMin() const { return _anchorMin; }
    Vector2 AnchorMax() const { return _anchorMax; }
    void SetAnchors(Vector2 minimum, Vector2 maximum);
    // The point of the rectangle that is its position and about which it turns and grows.
    Vector2 Pivot() const { return _pivot; }
    void SetPivot(Vector2 pivot);
    // From the anchors to the pivot.
    Vector2 AnchoredPosition() const { return _anchoredPosition; }
    void SetAnchoredPosition(Vector2 position);
    // What the rectangle's size has beyond the distance of its anchors.
    Vector2 SizeDelta() const { return _sizeDelta; }
    void SetSizeDelta(Vector2 delta);
    // The corners' distances from the anchors.
    Vector2 OffsetMin() const;
    Vector2 OffsetMax() const;
    void SetOffsetMin(Vector2 offset);
    void SetOffsetMax(Vector2 offset);
    // Sets the size whatever the anchors are.
    void SetSize(Vector2 size);

    Vector2 Size() const { return Rectangle().Size(); }
    // In the object's own space: the pivot lies at (0, 0).
    Rect Rectangle() const;

    Vector3 LocalPosition() const override { return Offset(); }
    void SetLocalPosition(Vector3 position) override;

    // Raised when the size has changed; layouts and masks follow it.
    Event<> SizeChanged;

private:
    Vector3 Offset() const override;
    void OnParentRectChanged() override;
    Rect ParentRect() const;
    void MarkResized();

    Vector2 _anchorMin{0.5f, 0.5f};
    Vector2 _anchorMax{0.5f, 0.5f};
    Vector2 _pivot{0.5f, 0.5f};
    Vector2 _anchoredPosition;
    Vector2 _sizeDelta{100, 100};
};

}
