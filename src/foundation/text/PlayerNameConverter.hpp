#pragma once

#include <string>
#include <string_view>

namespace Foundation {

struct PlayerNameConverter {
    static constexpr int MAX_COUNT_SYMBOLS_NICKNAME = 10;
    // For a Text, which shows the name as it is written: at most so many characters, then "...". Those beyond
    // the first 65,536 count twice and are never cut in half. What no font can write is left out; "Player"
    // stands for a name of which nothing is left to see.
    static std::string FormatName(std::string_view writtenName, int countSymbols);
};

}
