#include "engine/scene/SceneObject.hpp"

namespace engine {

Transform* Transform::Parent() const {
    SceneObject* parent = Holder().Parent();
    return parent ? &parent->GetTransform() : nullptr;
}

void Transform::SetLocalPosition(Vector3 position) {
    if (_localPosition == position)
        return;
    _localPosition = position;
    MarkMoved();
}

void Transform::SetLocalRotation(const Rotation& rotation) {
    if (_localRotation == rotation)
        return;
    _localRotation = rotation;
    MarkMoved();
}

void Transform::SetLocalScale(Vector3 scale) {
    if (_localScale == scale)
        return;
    _localScale = scale;
    MarkMoved();
}

void Transform::SetPosition(Vector3 position) {
    const Transform* parent = Parent();
    SetLocalPosition(parent ? parent->ToLocal().Point(position) : position);
}

Rotation Transform::WorldRotation() const {
    const Transform* parent = Parent();
    return parent ? parent->WorldRotation() * _localRotation : _localRotation;
}

void Transform::SetWorldRotation(const Rotation& rotation) {
    const Transform* parent = Parent();
    SetLocalRotation(parent ? parent->WorldRotation().Inverse() * rotation : rotation);
}

Vector3 Transform::WorldScale() const {
    const Transform* parent = Parent();
    return parent ? Scaled(parent->WorldScale(), _localScale) : _localScale;
}

const Matrix4& Transform::ToWorld() const {
    if (_isMoved) {
        const Matrix4 local = Matrix4::Placed(Offset(), _localRotation, _localScale);
        const Transform* parent = Parent();
        _toWorld = parent ? parent->ToWorld() * local : local;
        _isMoved = false;
    }
    return _toWorld;
}

void Transform::MarkMoved() {
    if (std::exchange(_isMoved, true))
        return; // whoever asked for a place below has asked for this one too
    for (const auto& child : Holder().Children())
        child->GetTransform().MarkMoved();
}

void Transform::TellChildrenOfNewRect() {
    for (const auto& child : Holder().Children())
        child->GetTransform().OnParentRectChanged();
}

void RectTransform::SetAnchors(Vector2 minimum, Vector2 maximum) {
    if (_anchorMin == minimum && _anchorMax == maximum)
        return;
    _anchorMin = minimum;
    _anchorMax = maximum;
    MarkResized();
}

void RectTransform::SetPivot(Vector2 pivot) {
    if (_pivot == pivot)
        return;
    _pivot = pivot;
    MarkResized();
}

void RectTransform::SetAnchoredPosition(Vector2 position) {
    if (_anchoredPosition == position)
        return;
    _anchoredPosition = position;
    MarkMoved();
}

void RectTransform::SetSizeDelta(Vector2 delta) {
    if (_sizeDelta == delta)
        return;
    _sizeDelta = delta;
    MarkResized();
}

Vector2 RectTransform::OffsetMin() const { return _anchoredPosition - Scaled(_sizeDelta, _pivot); }

Vector2 RectTransform::OffsetMax() const {
    return _anchoredPosition + Scaled(_sizeDelta, Vector2{1, 1} - _pivot);
}

void RectTransform::SetOffsetMin(Vector2 offset) {
    const Vector2 change = offset - OffsetMin();
    _anchoredPosition += Scaled(change, Vector2{1, 1} - _pivot);
    _sizeDelta -= change;
    MarkResized();
}

void RectTransform::SetOffsetMax(Vector2 offset) {
    const Vector2 change = offset - OffsetMax();
    _anchoredPosition += Scaled(change, _pivot);
    _sizeDelta += change;
    MarkResized();
}

void RectTransform::SetSize(Vector2 size) {
    SetSizeDelta(size - Scaled(ParentRect().Size(), _anchorMax - _anchorMin));
}

Rect RectTransform::ParentRect() const {
    const SceneObject* parent = Holder().Parent();
    return parent && parent->Rect() ? parent->Rect()->Rectangle() : Rect();
}

Rect RectTransform::Rectangle() const {
    Vector2 size = _sizeDelta;
    if (_anchorMin != _anchorMax)
        size += Scaled(ParentRect().Size(), _anchorMax - _anchorMin);
    return {-size.x * _pivot.x, -size.y * _pivot.y, size.x, size.y};
}

Vector3 RectTransform::Offset() const {
    const Rect parent = ParentRect();
    const Vector2 anchor = _anchorMin + Scaled(_anchorMax - _anchorMin, _pivot);
    return Vector3(parent.Min() + Scaled(parent.Size(), anchor) + _anchoredPosition, _localPosition.z);
}

void RectTransform::SetLocalPosition(Vector3 position) {
    const Vector2 change = position.XY() - Offset().XY();
    if (change == Vector2() && _localPosition.z == position.z)
        return;
    _anchoredPosition += change;
    _localPosition.z = position.z;
    MarkMoved();
}

void RectTransform::OnParentRectChanged() {
    if (_anchorMin != _anchorMax)
        MarkResized();
    else
        MarkMoved();
}

void RectTransform::MarkResized() {
    MarkMoved();
    TellChildrenOfNewRect();
    SizeChanged.Raise();
}

}
