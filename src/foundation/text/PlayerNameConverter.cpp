#include "foundation/text/PlayerNameConverter.hpp"

#include "engine/drawing/Letters.hpp"
#include "engine/drawing/RichText.hpp"

namespace Foundation {

namespace {

// How many bytes the character that begins here has.
std::size_t CharacterSize(char first) {
    const auto byte = static_cast<unsigned char>(first);
    return byte < 0x80 ? 1 : byte < 0xE0 ? 2 : byte < 0xF0 ? 3 : 4;
}

}

std::string PlayerNameConverter::FormatName(std::string_view writtenName, int countSymbols) {
    const std::string name = engine::VisibleText(writtenName);
    if (name.empty())
        return writtenName.empty() ? "" : "Player";
    int units = 0;
    std::size_t kept = 0;
    for (std::size_t place = 0; place < name.size();) {
        const std::size_t size = CharacterSize(name[place]);
        units += size == 4 ? 2 : 1;
        place += size;
        if (units <= countSymbols)
            kept = place;
    }
    return engine::WithoutTags(name.substr(0, kept)) + (units <= countSymbols ? "" : "...");
}

}
