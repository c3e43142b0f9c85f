#pragma once

#include <string>
#include <string_view>

namespace Foundation {

struct PlayerNameConverter {
    static constexpr int MAX_COUNT_SYMBOLS_NICKNAME = 10;
    // At most so many characters, then "...". Characters beyond the first 65,536, such as emojis, count twice
    // and are never cut in half. "Player" stands for a name that no font can write.
    static std::string FormatName(std::string_view name, int countSymbols);
};

}
