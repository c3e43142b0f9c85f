#pragma once

#include <cstdint>
#include <string>
#include <string_view>

namespace Foundation {

// Shows counts to players.
struct TextToLettersConverter {
    // 1234 becomes "1.23K". The digits are cut exactly, halves to the even neighbour, as in a ledger.
    static std::string FormatValue(std::int64_t value, int countDigit = 2);
    // "123 456"
    static std::string FormatWithSpace(std::int64_t number);
};

struct PlayerNameConverter {
    static constexpr int MAX_COUNT_SYMBOLS_NICKNAME = 10;
    // At most so many characters, then "...". Characters beyond the first 65,536, such as emojis, count twice
    // and are never cut in half.
    static std::string FormatName(std::string_view name, int countSymbols);
};

}
