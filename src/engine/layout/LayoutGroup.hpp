#pragma once

#include "engine/scene/SceneObject.hpp"

namespace engine {

// Says how much room its object would like in its parent's layout, or takes it out of that.
class LayoutElement final : public Component {
public:
    bool IgnoresLayout = false;
    // A side of 0 is left to the object's own layout, and then to its size.
    Vector2 Preferred;
    // Shares of what is left over in a row or column.
    Vector2 Flexible;

private:
    BOOST_DESCRIBE_CLASS(LayoutElement, (), (IgnoresLayout, Preferred, Flexible), (), ())
};

enum class Alignment {
    UpperLeft,
    UpperCenter,
    UpperRight,
    MiddleLeft,
    MiddleCenter,
    MiddleRight,
    LowerLeft,
    LowerCenter,
    LowerRight
};
BOOST_DESCRIBE_ENUM(Alignment, UpperLeft, UpperCenter, UpperRight, MiddleLeft, MiddleCenter, MiddleRight,
                    LowerLeft, LowerCenter, LowerRight)

// Places its children in its rectangle. It looks for changes once a frame, after all updates; whoever needs
// the new places at once calls Rebuild. Destroyed, inactive and ignoring children take no part.
class LayoutGroup : public Component {
public:
    void Rebuild();
    // Lays out everything below an object, the inner groups first.
    static void RebuildBelow(SceneObject& object);
    // How much room its children would like.
    virtual Vector2 PreferredSize() const = 0;

    Vector4 Padding; // left, top, right, bottom
    Alignment ChildAlignment = Alignment::UpperLeft;

    void OnLateUpdate() override;

protected:
    virtual void Place(const std::vector<RectTransform*>& children) = 0;
    virtual std::vector<float> Settings() const = 0;

    std::vector<RectTransform*> Participants() const;
    // The size that a child would like, or the one it has.
    static Vector2 PreferredOf(const RectTransform& child);
    // Puts a child's rectangle at a distance from the group's upper left corner.
    static void SetPlace(RectTransform& child, Vector2 fromUpperLeft, Vector2 size);
    // 0 at the left or top, 1 at the right or bottom.
    Vector2 AlignmentShare() const;
    Vector2 InnerSize() const;

private:
    std::vector<float> Signature() const;
    std::vector<float> _placed;

    BOOST_DESCRIBE_CLASS(LayoutGroup, (), (Padding, ChildAlignment), (), ())
};

// Children side by side.
class RowLayout : public LayoutGroup {
public:
    float Spacing = 0;
    // Gives each child the size that it would like, instead of leaving it the one it has.
    bool SizesChildren = false;
    // Fills the group's height.
    bool StretchesAcross = false;

    Vector2 PreferredSize() const override { return Preferred(false); }

protected:
    void Place(const std::vector<RectTransform*>& children) override { PlaceInLine(children, false); }
    std::vector<float> Settings() const override;
    Vector2 Preferred(bool isVertical) const;
    void PlaceInLine(const std::vector<RectTransform*>& children, bool isVertical);

private:
    Vector2 SizeOf(const RectTransform& child, bool isVertical) const;

    BOOST_DESCRIBE_CLASS(RowLayout, (LayoutGroup), (Spacing, SizesChildren, StretchesAcross), (), ())
};

// Children one below the other.
class ColumnLayout final : public RowLayout {
public:
    Vector2 PreferredSize() const override { return Preferred(true); }

private:
    void Place(const std::vector<RectTransform*>& children) override { PlaceInLine(children, true); }

    BOOST_DESCRIBE_CLASS(ColumnLayout, (RowLayout), (), (), ())
};

// Gives its own rectangle the size that its content would like.
class FitToContent final : public Component {
public:
    bool FitsWidth = true;
    bool FitsHeight = true;

    void Fit();
    void OnLateUpdate() override { Fit(); }

private:
    BOOST_DESCRIBE_CLASS(FitToContent, (), (FitsWidth, FitsHeight), (), ())
};

}
