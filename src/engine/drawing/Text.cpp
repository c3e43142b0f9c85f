/*
 * Lays out a text and draws it letter by letter as quads. Layout keeps its result until the text
 * is marked as changed or its room differs; Draw takes it and has a TextPainter go over all
 * letters up to three times, for shadow, outline and faces. The order matters, since each pass
 * lies over the one before. The painter turns places of the layout into world space by two scaled
 * axes and a corner that it works out once.
 */
#include "engine/drawing/Text.hpp"

#include "engine/drawing/DrawList.hpp"
#include "engine/drawing/Picture.hpp"

#include <algorithm>

namespace engine {

namespace {

constexpr float BoldWidth = 0.025f; // as a share of the font size, like all widths here

// Letters are drawn in passes over the whole text, so that no outline covers its neighbour's face.
struct Pass {
    // How far the edge lies outside the letters, and how soft it is.
    float Width = 0;
    float Softness = 0;
    // A share of the font size as well: DrawLetter multiplies it by the size of the letter.
    Vector2 Offset;
};

class TextPainter {
public:
    // Keeps references to the list and the matrix, so it must not outlive either.
    TextPainter(DrawList& list, const Matrix4& toWorld, Vector2 corner, float unit, int visibleCharacters)
        : _list(list),
          _toWorld(toWorld),
          _visibleCharacters(visibleCharacters),
          _right(toWorld.Direction({unit, 0, 0})),
          _up(toWorld.Direction({0, unit, 0})),
          _corner(toWorld.Point(Vector3(corner))),
          _place(corner),
          _unit(unit) {}

    void DrawEdges(const TextLayout& layout, const Color& color, const Pass& pass) const {
        Quad quad;
        quad.Colors.fill(_list.Pack(color));
        for (const TextLayout::Letter& letter : layout.Letters)
            if (letter.Glyph && IsVisible(letter))
                DrawLetter(quad, letter, pass);
    }

    void DrawFaces(const TextLayout& layout, const Color& color, const TextStyle& style) const {
        const PackedColor usual = _list.Pack(color);
        Quad quad;
        for (const TextLayout::Letter& letter : layout.Letters) {
            if (!IsVisible(letter))
                continue;
            if (letter.Sprite) {
                // A sprite keeps its own colours and takes only the opacity of the text.
                DrawSprite(letter, color.a);
                continue;
            }
            // A colour from a tag fades with the text: 0.5 in the tag and 0.5 in the text give
            // 0.25.
            const Color own = letter.Color ? letter.Color->WithAlpha(letter.Color->a * color.a) : color;
            if (style.Gradient)
                Shade(quad, own, *style.Gradient, letter);
            else
                quad.Colors.fill(letter.Color ? _list.Pack(own) : usual);
            DrawLetter(quad, letter, {});
        }
    }

private:
    bool IsVisible(const TextLayout::Letter& letter) const {
        // A negative number shows all; 3 shows the characters with the indices 0 to 2.
        return _visibleCharacters < 0 || letter.Index < _visibleCharacters;
    }

    void DrawLetter(Quad& quad, const TextLayout::Letter& letter, const Pass& pass) const {
        constexpr float Field = 2 * Font::Reach; // what the texture's values from 0 to 1 stand for
        const Rect& place = letter.Place;
        const Rect& region = letter.Glyph->Region;
        const Vector2 corner = place.Min() + pass.Offset * letter.Size;
        quad.Kind = Quad::Letter;
        quad.Corner = _corner + _right * corner.x + _up * corner.y;
        quad.Right = _right * place.width;
        quad.Up = _up * place.height;
        quad.Left = region.x;
        quad.End = region.x + region.width;
        quad.Top = region.y;
        quad.Bottom = region.y + region.height;
        // Widths are shares of the font size and are divided by Field to fit the texture's range.
        // The bold part is added in every pass, so an outline stays as wide around a bold letter
        // as around a usual one.
        quad.From = (pass.Width + (letter.IsBold ? BoldWidth : 0)) / Field;
        quad.Extent = pass.Softness / Field;
        _list.Add(quad, letter.Glyph->Texture);
    }

    // The gradient goes from the baseline to the height of capitals; the quad reaches farther on all sides.
    void Shade(Quad& quad, const Color& color, const TextGradient& gradient,
               const TextLayout::Letter& letter) const {
        constexpr float CapitalHeight = 0.7f;
        const Rect& place = letter.Glyph->Place;
        // How far the quad reaches beyond the glyph, as a share of the glyph's own width. If Reach
        // were 0.1 and the quad 1.2 wide, x would run from -0.1 to 1.1. The lower bound of 0.1
        // keeps very narrow glyphs from a division by zero.
        const float margin = Font::Reach / std::max(place.width - 2 * Font::Reach, 0.1f);
        // Corners go bottom left, bottom right, top left, top right: the lowest bit is the side,
        // the next one the height.
        for (std::size_t corner = 0; corner < 4; ++corner) {
            const float x = corner % 2 ? 1 + margin : -margin;
            const float y = (corner / 2 ? place.Max().y : place.y) / CapitalHeight;
            const Color below = Mix(gradient.BottomLeft, gradient.BottomRight, x);
            const Color above = Mix(gradient.TopLeft, gradient.TopRight, x);
            quad.Colors[corner] = _list.Pack(color * Mix(below, above, y));
        }
    }

    void DrawSprite(const TextLayout::Letter& letter, float alpha) const {
        // Picture gets the matrix itself, so the place is given in local units here and not by the
        // world axes that letters use.
        const Rect place{_place.x + letter.Place.x * _unit, _place.y + letter.Place.y * _unit,
                         letter.Place.width * _unit, letter.Place.height * _unit};
        Picture().Draw(_list, _toWorld, place, *letter.Sprite, Color::White().WithAlpha(alpha));
    }

    DrawList& _list;
    const Matrix4& _toWorld;
    int _visibleCharacters;
    Vector3 _right, _up, _corner;
    Vector2 _place;
    float _unit;
};

}

TextOptions Text::Options() const { return {_alignment, _isWrapping, _minimumSize}; }

const TextLayout& Text::Layout() const {
    // The room in the text's own units: an area 2 wide with a unit of 0.01 has room for 200.
    const Vector2 room = Area().Size() / UnitSize();
    if (!_isLaidOut || room != _laidOutFor) {
        _layout = TextLayout::Of(_text, _style, Options(), room);
        _laidOutFor = room;
        _isLaidOut = true;
    }
    return _layout;
}

Vector2 Text::PreferredSize() const { return PreferredSize(0); }

Vector2 Text::PreferredSize(float width) const {
    // Laid out anew at each call, without touching the layout kept for drawing.
    return TextLayout::Of(_text, _style, Options(), {width, 0}).Size;
}

Vector2 Text::CharacterPosition(int index) const {
    const auto& pens = Layout().Pens;
    // An index outside is moved to the first or last pen, which needs at least one pen in the
    // layout.
    return pens[std::size_t(std::clamp(index, 0, int(pens.size()) - 1))];
}

void Text::Draw(DrawList& list) {
    const Color& color = GetColor();
    if (color.a <= 0)
        return;
    const TextLayout& layout = Layout();
    const TextPainter painter(list, GetTransform().ToWorld(), Area().Min(), UnitSize(), _visibleCharacters);
    // What lies below a half faded face shines through, so it fades faster.
    const float opacity = color.a * color.a * list.GroupAlpha();
    const auto faded = [&](const Color& edge) { return edge.WithAlpha(edge.a * opacity); };
    if (_style.ShadowColor.a > 0)
        painter.DrawEdges(layout, faded(_style.ShadowColor),
                          {_style.OutlineWidth, _style.ShadowSoftness, _style.ShadowOffset});
    if (_style.OutlineWidth > 0)
        painter.DrawEdges(layout, faded(_style.OutlineColor), {_style.OutlineWidth, 0, {}});
    painter.DrawFaces(layout, color, _style);
}

}
