/*
 * Writes colours as hexadecimal text and reads them back, two digits to a channel.
 */
#include "engine/math/Color.hpp"

#include <algorithm>
#include <charconv>
#include <cmath>
#include <cstdio>

namespace engine {

std::string Color::Text() const {
    const auto byte = [](float part) { return int(std::lround(std::clamp(part, 0.0f, 1.0f) * 255)); };
    // Room for nine characters and the closing zero; clamping keeps each channel to two digits.
    char text[10];
    std::snprintf(text, sizeof text, "#%02x%02x%02x%02x", byte(r), byte(g), byte(b), byte(a));
    return byte(a) == 255 ? std::string(text, 7) : text;
}

std::optional<Color> Color::Parse(std::string_view text) {
    if ((text.size() != 7 && text.size() != 9) || text[0] != '#')
        return std::nullopt;
    // Seven characters fill three parts, so opacity keeps its 1; nine fill all four.
    float parts[4] = {1, 1, 1, 1};
    for (std::size_t index = 0; 2 * index + 1 < text.size(); ++index) {
        int byte = 0;
        const char* begin = text.data() + 2 * index + 1;
        if (std::from_chars(begin, begin + 2, byte, 16).ptr != begin + 2)
            return std::nullopt;
        parts[index] = float(byte) / 255;
    }
    return Color{parts[0], parts[1], parts[2], parts[3]};
}

}
