/*
 * Turns a picture in a rectangle into textured quads. Draw settles sprite, colour and place, then
 * Cut divides each axis on its own into Spans by mode, and each pair of an upward and a sideways
 * span becomes one quad: a sliced picture gives up to nine. Spans carry rectangle and picture
 * coordinates together, so cutting, tiling and flipping are done before anything is turned into
 * world or texture space.
 */
#include "engine/drawing/Picture.hpp"

#include "engine/drawing/DrawList.hpp"

#include <algorithm>
#include <cmath>

namespace engine {

namespace {

// A piece along one axis: where it begins and ends in the rectangle, and in the picture from 0 to 1.
struct Span {
    float Begin, End, From, To;
};

// A list of fixed size, so that drawing allocates no memory for it. Add drops spans without
// length, which lets the cutting functions pass borders of 0 or a fill of 0 unchecked, and it
// ignores whatever comes after the 64th.
struct Spans {
    std::array<Span, 64> Items;
    std::size_t Count = 0;
    void Add(Span span) {
        if (span.End > span.Begin && Count < Items.size())
            Items[Count++] = span;
    }
    Span* begin() { return Items.data(); }
    Span* end() { return Items.data() + Count; }
    const Span* begin() const { return Items.data(); }
    const Span* end() const { return Items.data() + Count; }
};

// Borders shrink together when there is no room for both.
Spans Slice(float begin, float length, float picture, float first, float last, float unit) {
    // With borders of 20 and 20, a unit of 1 and a length of 30, the factor is 0.75: both ends
    // shrink to 15 and the middle vanishes. The tiny minimum avoids a division by zero when there
    // are no borders.
    const float squeeze = std::min(1.0f, length / std::max((first + last) * unit, 1e-6f)) * unit;
    const float a = begin + first * squeeze, b = begin + length - last * squeeze;
    Spans spans;
    spans.Add({begin, a, 0, first / picture});
    spans.Add({a, b, first / picture, 1 - last / picture});
    spans.Add({b, begin + length, 1 - last / picture, 1});
    return spans;
}

Spans Tile(float begin, float length, float tile) {
    Spans spans;
    // The tolerance of a thousandth of a tile keeps rounding errors from adding a sliver at the
    // end. A length of 250 with tiles of 100 gives 100, 100 and 50, the last showing half of the
    // picture.
    for (float place = 0; place < length - tile * 1e-3f && spans.Count < spans.Items.size(); place += tile) {
        const float part = std::min(tile, length - place);
        spans.Add({begin + place, begin + place + part, 0, part / tile});
    }
    return spans;
}

Spans Part(float begin, float length, float share, bool isReversed) {
    share = std::clamp(share, 0.0f, 1.0f);
    // Rectangle and picture are cut at the same share, so the picture is uncovered, not squeezed:
    // 0.25 reversed shows 0.75 to 1 of both.
    const float from = isReversed ? 1 - share : 0, to = isReversed ? 1 : share;
    Spans spans;
    spans.Add({begin + length * from, begin + length * to, from, to});
    return spans;
}

// One direction of a picture: where its place begins, and the picture's own length with its borders.
struct Axis {
    float Begin, Length, Picture, FirstBorder, LastBorder;
    PictureMode Filled; // the mode that fills the picture in this direction
    bool IsFlipped;
};

Spans Cut(const Picture& picture, Axis axis) {
    // The cutters work from the rectangle's beginning, where a flipped picture has its last
    // border. The swap gives that border its proper width, and the mirroring below fetches its
    // pixels: a last border of 0.3 is cut as 0 to 0.3 and becomes 1 to 0.7. A fill still starts
    // from the same side of the rectangle.
    if (axis.IsFlipped)
        std::swap(axis.FirstBorder, axis.LastBorder);
    Spans spans;
    if (picture.Mode == PictureMode::Sliced)
        spans =
            Slice(axis.Begin, axis.Length, axis.Picture, axis.FirstBorder, axis.LastBorder, picture.UnitSize);
    else if (picture.Mode == PictureMode::Tiled)
        spans = Tile(axis.Begin, axis.Length, axis.Picture * picture.UnitSize);
    else if (picture.Mode == axis.Filled)
        spans = Part(axis.Begin, axis.Length, picture.FillAmount, picture.IsFillReversed);
    else
        spans = Part(axis.Begin, axis.Length, 1, false);
    if (axis.IsFlipped)
        for (Span& span : spans) {
            span.From = 1 - span.From;
            span.To = 1 - span.To;
        }
    return spans;
}

Rect PartOf(const Rect& whole, const Rect& part) {
    return {whole.x + whole.width * part.x, whole.y + whole.height * part.y, whole.width * part.width,
            whole.height * part.height};
}

void SetArc(Quad& quad, const Picture& picture, const Material* material) {
    // An Arc of 90 becomes an Extent of 0.25. A radial fill comes later and so overrides the
    // material's arc.
    if (material && material->Arc < 360)
        quad.Extent = std::max(material->Arc, 0.0f) / 360;
    if (picture.Mode == PictureMode::FilledRadially)
        quad.Extent = std::clamp(picture.FillAmount, 0.0f, 1.0f);
    // Must follow both settings of Extent: a quarter then starts at 0.75 and ends where the full
    // turn does.
    if (picture.IsFillReversed)
        quad.From = 1 - quad.Extent;
}

}

void Picture::Draw(DrawList& list, const Matrix4& toWorld, const Rect& whole, const Sprite& usual,
                   const Color& color, const Material* material) const {
    const Sprite& sprite = material && material->MainTexture ? *material->MainTexture : usual;
    const PackedColor packed = list.Pack(material ? color * material->Color : color);
    const Rect place = material ? PartOf(whole, material->Place) : whole;
    // Tested before any cutting, with the sprite and place that the material may have replaced.
    if (packed >> 24 == 0 || !list.CanShow(sprite, toWorld, place))
        return;
    Quad quad{.Colors{packed, packed, packed, packed}};
    if (material) {
        quad.Replacement = DrawList::PackAlone(material->ReplaceColor);
        quad.Grey = std::uint8_t(std::clamp(material->EffectAmount, 0.0f, 1.0f) * 255);
        quad.Additive = material->IsAdditive ? 1 : 0;
    }
    SetArc(quad, *this, material);

    const Vector4& border = sprite.Border;
    const Spans across = Cut(*this, {place.x, place.width, sprite.Size.x, border.x, border.z,
                                     PictureMode::FilledHorizontally, IsFlippedX});
    // Spans run from the bottom up, so the first border here is w and the last is y.
    const Spans upwards = Cut(*this, {place.y, place.height, sprite.Size.y, border.w, border.y,
                                      PictureMode::FilledVertically, IsFlippedY});
    // Transformed once for all pieces; each quad is then only a corner and two edge vectors built
    // from these.
    const Vector3 origin = toWorld.Point({}), right = toWorld.Direction({1, 0, 0}),
                  up = toWorld.Direction({0, 1, 0});
    const Rect& region = sprite.Region;
    for (const Span& y : upwards)
        for (const Span& x : across) {
            quad.Corner = origin + right * x.Begin + up * y.Begin;
            quad.Right = right * (x.End - x.Begin);
            quad.Up = up * (y.End - y.Begin);
            quad.Left = region.x + region.width * x.From;
            quad.End = region.x + region.width * x.To;
            // Texture rows count downwards while spans count upwards, hence the 1 - : a full span
            // gets region.y + region.height as its Bottom and region.y as its Top.
            quad.Bottom = region.y + region.height * (1 - y.From);
            quad.Top = region.y + region.height * (1 - y.To);
            list.Add(quad, sprite.Texture);
        }
}

}
