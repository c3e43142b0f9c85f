#include "engine/drawing/Letters.hpp"

#include "engine/drawing/Font.hpp"

#include <algorithm>

namespace engine {

char32_t TakeLetter(std::string_view& text) {
    const auto first = std::uint8_t(text.front());
    text.remove_prefix(1);
    const int more = first >= 0xf0 ? 3 : first >= 0xe0 ? 2 : first >= 0xc0 ? 1 : 0;
    char32_t letter = more ? first & (0x3f >> more) : first;
    for (int index = 0; index < more && !text.empty() && (text.front() & 0xc0) == 0x80; ++index) {
        letter = letter << 6 | (text.front() & 0x3f);
        text.remove_prefix(1);
    }
    return letter;
}

std::string WritableText(std::string_view text) {
    const FontHandle font = Font::Get();
    if (font->GetGlyph('a').Advance <= 0)
        return std::string(text); // its file is missing, which the log tells
    std::string writable;
    while (!text.empty()) {
        const std::string_view rest = text;
        if (font->GetGlyph(TakeLetter(text)).Advance > 0)
            writable += rest.substr(0, rest.size() - text.size());
    }
    return writable;
}

std::string VisibleText(std::string_view text) {
    const std::string writable = WritableText(text);
    std::size_t begin = writable.size(), end = 0;
    for (std::string_view rest = writable; !rest.empty();) {
        const std::size_t place = writable.size() - rest.size();
        if (Font::Get()->GetGlyph(TakeLetter(rest)).Place.width <= 0)
            continue;
        begin = std::min(begin, place);
        end = writable.size() - rest.size();
    }
    return end > 0 ? writable.substr(begin, end - begin) : "";
}

}
