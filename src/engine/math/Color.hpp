/*
 * Holds a colour as four float channels, opaque white unless told otherwise, and connects its text
 * form to reflection through TextForm. Channels are not limited here; Text clamps them when it
 * writes.
 */
#pragma once

#include "engine/reflection/Reflection.hpp"

#include <string>
#include <string_view>

namespace engine {

struct Color {
    float r = 1, g = 1, b = 1, a = 1;

    constexpr bool operator==(const Color&) const = default;
    // White leaves the other colour as it is, black darkens it but keeps its opacity.
    constexpr Color operator*(const Color& other) const {
        return {r * other.r, g * other.g, b * other.b, a * other.a};
    }
    constexpr Color WithAlpha(float alpha) const { return {r, g, b, alpha}; }
    static constexpr Color White() { return {}; }
    static constexpr Color Black() { return {0, 0, 0, 1}; }
    // White without opacity, so mixing it with opaque white changes nothing but the opacity.
    static constexpr Color Clear() { return {1, 1, 1, 0}; }
    // "#ffb400" or, with opacity, "#ffb40080".
    std::string Text() const;
    static std::optional<Color> Parse(std::string_view text);
};
constexpr Color Mix(const Color& from, const Color& to, float share) {
    return {from.r + (to.r - from.r) * share, from.g + (to.g - from.g) * share,
            from.b + (to.b - from.b) * share, from.a + (to.a - from.a) * share};
}

template <>
struct TextForm<Color> {
    static std::string ToText(const Color& color) { return color.Text(); }
    // Leaves the colour untouched when the text cannot be read.
    static bool FromText(Color& color, std::string_view text) {
        const auto parsed = Color::Parse(text);
        if (parsed)
            color = *parsed;
        return parsed.has_value();
    }
};

}
