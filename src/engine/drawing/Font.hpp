#pragma once

#include "engine/math/Vector.hpp"
#include "engine/reflection/Reflection.hpp"

#include <memory>

namespace engine {

// A letter's picture is a field of distances from its edge, which stays sharp at any size. All lengths are
// shares of the font size.
struct Glyph {
    float Advance = 0;
    // From the pen to the picture, with room for outlines; y points up from the baseline. Empty for a space.
    Rect Place;
    int Texture = 0;
    Rect Region;
};

// A typeface from a file below content/fonts, named without extension: "LilitaOne".
class Font {
public:
    // How far outlines and soft shadows may reach out of a letter.
    static constexpr float Reach = 0.25f;

    // The usual one for an empty name. A missing one gives empty texts and one log line.
    static std::shared_ptr<Font> Get(std::string_view name = {});

    explicit Font(std::string name);
    ~Font();

    const std::string& Name() const { return _name; }
    const Glyph& GetGlyph(char32_t letter);
    float Kerning(char32_t left, char32_t right);
    float LineHeight() const { return _lineHeight; }
    float CapitalHeight() const { return _capitalHeight; }

private:
    struct Face;
    void DrawGlyph(char32_t letter, Glyph& glyph);

    std::string _name;
    std::unique_ptr<Face> _face;
    float _lineHeight = 1.2f, _capitalHeight = 0.7f;
};

using FontHandle = std::shared_ptr<Font>;

template <>
struct TextForm<FontHandle> {
    static std::string ToText(const FontHandle& font) { return font ? font->Name() : ""; }
    static bool FromText(FontHandle& font, std::string_view name);
    static bool Exists(std::string_view name);
};

}
