/*
 * Lays out children in rows or columns and fits rectangles to their content. On each late update a
 * group compares a signature of its settings, its size and its children's sizes and places with
 * the one stored by the last Rebuild, and lays out again when they differ. Rebuild gathers the
 * participants, passes them to the virtual Place and then stores the new signature. Sizes flow
 * upwards through PreferredSize, places downwards through SetPlace.
 */
#include "engine/layout/LayoutGroup.hpp"

#include <algorithm>

namespace engine {

std::vector<RectTransform*> LayoutGroup::Participants() const {
    std::vector<RectTransform*> children;
    for (const auto& child : Holder().Children()) {
        const auto* element = child->Get<LayoutElement>();
        if (child->Rect() && child->IsActiveItself() && !child->IsDoomed() &&
            !(element && element->IgnoresLayout))
            children.push_back(child->Rect());
    }
    return children;
}

// Fills each side on its own from the first source that has a positive value: the element, then an
// enabled group, then the present size. An element of {0, 40} on a group that would like {120, 90}
// gives {120, 40}.
Vector2 LayoutGroup::PreferredOf(const RectTransform& child) {
    Vector2 preferred;
    const auto take = [&](Vector2 size) {
        if (preferred.x <= 0)
            preferred.x = size.x;
        if (preferred.y <= 0)
            preferred.y = size.y;
    };
    if (const auto* element = child.Get<LayoutElement>())
        take(element->Preferred);
    if (const auto* group = child.Get<LayoutGroup>(); group && group->IsEnabled())
        take(group->PreferredSize());
    take(child.Size());
    return preferred;
}

// Both anchors sit in the parent's upper left corner, and since y points up, a distance downwards
// becomes negative. The pivot's share of the size is added because the position is that of the
// pivot: size {100, 50}, pivot {0.5, 0.5} and distance {10, 20} give {60, -45}.
void LayoutGroup::SetPlace(RectTransform& child, Vector2 fromUpperLeft, Vector2 size) {
    child.SetAnchors({0, 1}, {0, 1});
    child.SetSizeDelta(size);
    const Vector2 pivot = child.Pivot();
    child.SetAnchoredPosition(
        {fromUpperLeft.x + size.x * pivot.x, -fromUpperLeft.y - size.y * (1 - pivot.y)});
}

Vector2 LayoutGroup::AlignmentShare() const {
    // Relies on the enum's order, three columns to a row: LowerCenter is 7, so the remainder 1
    // gives 0.5 across and the quotient 2 gives 1 down.
    const int index = int(ChildAlignment);
    return {float(index % 3) / 2, float(index / 3) / 2};
}

Vector2 LayoutGroup::InnerSize() const {
    return GetRect().Size() - Vector2{Padding.x + Padding.z, Padding.y + Padding.w};
}

void LayoutGroup::Rebuild() {
    Place(Participants());
    // Taken after Place because the children's places are part of it; taken before, the next late
    // update would see a difference and lay out once more.
    _placed = Signature();
}

void LayoutGroup::RebuildBelow(SceneObject& object) {
    // Children come first so that their sizes are settled before this object measures them. Its
    // own fit then precedes its own Rebuild, which needs the final rectangle.
    for (const auto& child : object.Children())
        RebuildBelow(*child);
    if (auto* fit = object.Get<FitToContent>())
        fit->Fit();
    if (auto* group = object.Get<LayoutGroup>())
        group->Rebuild();
}

void LayoutGroup::OnLateUpdate() {
    // The stored signature starts empty while a new one has at least seven values, so the first
    // late update always lays out. A child moved from elsewhere is put back too, as its place no
    // longer matches.
    if (_placed != Signature())
        Rebuild();
}

// Everything that the places follow from: when it is as it was, so are they.
std::vector<float> LayoutGroup::Signature() const {
    std::vector<float> signature = Settings();
    const Vector2 size = GetRect().Size();
    signature.insert(signature.end(),
                     {Padding.x, Padding.y, Padding.z, Padding.w, float(ChildAlignment), size.x, size.y});
    for (const RectTransform* child : Participants()) {
        const Vector2 preferred = PreferredOf(*child), own = child->Size(), place = child->AnchoredPosition();
        signature.insert(signature.end(), {preferred.x, preferred.y, own.x, own.y, place.x, place.y});
    }
    return signature;
}

namespace {

// The same code lays out rows and columns: along the line and across it.
float& Along(Vector2& vector, bool isVertical) { return isVertical ? vector.y : vector.x; }
// Returns a reference, like its counterpart, so callers can write through it; that is why they
// copy vectors into locals that are not const.
float& Across(Vector2& vector, bool isVertical) { return isVertical ? vector.x : vector.y; }

}

std::vector<float> RowLayout::Settings() const {
    return {Spacing, float(SizesChildren), float(StretchesAcross)};
}

Vector2 RowLayout::SizeOf(const RectTransform& child, bool isVertical) const {
    Vector2 size = SizesChildren ? PreferredOf(child) : child.Size();
    if (StretchesAcross) {
        Vector2 inner = InnerSize();
        Across(size, isVertical) = Across(inner, isVertical);
    }
    return size;
}

// Adds up sizes along the line and takes the largest across: a row of 100 by 40 and 60 by 50 with
// spacing 10 wants {170, 50} plus padding. Stretching is left out, since it follows from the
// group's own size, which FitToContent may take from this result.
Vector2 RowLayout::Preferred(bool isVertical) const {
    Vector2 total;
    const auto children = Participants();
    for (const RectTransform* child : children) {
        Vector2 size = SizesChildren ? PreferredOf(*child) : child->Size();
        Along(total, isVertical) += Along(size, isVertical);
        Across(total, isVertical) = std::max(Across(total, isVertical), Across(size, isVertical));
    }
    // Without this check the unsigned size would wrap round when there are no children.
    if (!children.empty())
        Along(total, isVertical) += Spacing * float(children.size() - 1);
    return total + Vector2{Padding.x + Padding.z, Padding.y + Padding.w};
}

// Measures first, then shares out the spare room, then places. With an inner length of 300, two
// children of 100 and spacing 20, 80 is left; flexible shares of 1 and 3 make them 120 and 160
// long.
void RowLayout::PlaceInLine(const std::vector<RectTransform*>& children, bool isVertical) {
    std::vector<Vector2> sizes;
    std::vector<float> shares;
    float used = children.empty() ? 0 : Spacing * float(children.size() - 1);
    float sharesTotal = 0;
    for (const RectTransform* child : children) {
        sizes.push_back(SizeOf(*child, isVertical));
        used += Along(sizes.back(), isVertical);
        const auto* element = child->Get<LayoutElement>();
        Vector2 flexible = element ? element->Flexible : Vector2();
        shares.push_back(Along(flexible, isVertical));
        sharesTotal += shares.back();
    }
    Vector2 inner = InnerSize(), alignment = AlignmentShare();
    float left = Along(inner, isVertical) - used;
    // Children grow but do not shrink: when the line is too long, left stays negative and the
    // alignment decides at which end it sticks out.
    if (sharesTotal > 0 && left > 0) {
        for (std::size_t index = 0; index < sizes.size(); ++index)
            Along(sizes[index], isVertical) += left * shares[index] / sharesTotal;
        // The growth has used up the room, so alignment must not shift the line as well.
        left = 0;
    }
    Vector2 place{Padding.x, Padding.y};
    Along(place, isVertical) += left * Along(alignment, isVertical);
    for (std::size_t index = 0; index < children.size(); ++index) {
        Vector2 at = place;
        Across(at, isVertical) +=
            (Across(inner, isVertical) - Across(sizes[index], isVertical)) * Across(alignment, isVertical);
        SetPlace(*children[index], at, sizes[index]);
        Along(place, isVertical) += Along(sizes[index], isVertical) + Spacing;
    }
}

void FitToContent::Fit() {
    const auto* group = Get<LayoutGroup>();
    // Without a group on the same object the wanted size is zero, and the fitted sides become 0.
    const Vector2 wanted = group ? group->PreferredSize() : Vector2();
    const Vector2 size = GetRect().Size();
    const Vector2 fitted{FitsWidth ? wanted.x : size.x, FitsHeight ? wanted.y : size.y};
    if (fitted != size)
        GetRect().SetSize(fitted);
}

}
