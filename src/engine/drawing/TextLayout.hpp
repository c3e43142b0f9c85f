#pragma once

#include "engine/drawing/Font.hpp"
#include "engine/drawing/Sprite.hpp"
#include "engine/math/Color.hpp"

#include <vector>

namespace engine {

struct TextGradient {
    Color TopLeft, TopRight, BottomLeft, BottomRight;
    bool operator==(const TextGradient&) const = default;
};
BOOST_DESCRIBE_STRUCT(TextGradient, (), (TopLeft, TopRight, BottomLeft, BottomRight))

enum class TextAlignment { TopLeft, Top, TopRight, Left, Center, Right, BottomLeft, Bottom, BottomRight };
BOOST_DESCRIBE_ENUM(TextAlignment, TopLeft, Top, TopRight, Left, Center, Right, BottomLeft, Bottom,
                    BottomRight)

// How words look. Widths and offsets are shares of the font size, so they grow with it.
struct TextStyle {
    FontHandle Font;
    float Size = 36;
    // Multiplied with the text's colour.
    std::optional<TextGradient> Gradient;
    Color OutlineColor{0, 0, 0, 1};
    float OutlineWidth = 0;
    Color ShadowColor{0, 0, 0, 0};
    Vector2 ShadowOffset{0, -0.06f};
    float ShadowSoftness = 0;
    // From line to line; 1 is the font's own.
    float LineSpacing = 1;
    bool operator==(const TextStyle&) const = default;
};
BOOST_DESCRIBE_STRUCT(TextStyle, (),
                      (Font, Size, Gradient, OutlineColor, OutlineWidth, ShadowColor, ShadowOffset,
                       ShadowSoftness, LineSpacing))

struct TextOptions {
    TextAlignment Alignment = TextAlignment::Center;
    bool IsWrapping = true;
    // 0 keeps the style's size.
    float MinimumSize = 0;
};

// Where each letter of a text stands; made anew only when the text or its room changes.
struct TextLayout {
    struct Letter {
        Rect Place; // from the lower left corner of the room
        const engine::Glyph* Glyph = nullptr;
        SpriteHandle Sprite; // in place of a glyph
        std::optional<engine::Color> Color;
        float Size = 0;
        bool IsBold = false;
        int Index = 0; // counts the characters without tags
    };
    std::vector<Letter> Letters;
    // Where each character begins, and at last where the next one would.
    std::vector<Vector2> Pens;
    Vector2 Size;
    int CharacterCount = 0;

    // A width or height of 0 is without end.
    static TextLayout Of(std::string_view text, const TextStyle& style, const TextOptions& options,
                         Vector2 room);
};

}
