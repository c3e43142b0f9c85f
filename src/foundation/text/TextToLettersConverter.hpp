#pragma once

#include <cstdint>
#include <string>

namespace Foundation {

// Shows counts to players.
struct TextToLettersConverter {
    // 1234 becomes "1.23K". The digits are cut exactly, halves to the even neighbour, as in a ledger.
    static std::string FormatValue(std::int64_t value, int countDigit = 2);
    // "123 456"
    static std::string FormatWithSpace(std::int64_t number);
};

}
