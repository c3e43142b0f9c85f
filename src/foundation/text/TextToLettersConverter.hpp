#pragma once

#include <cstdint>
#include <string>

namespace Foundation {

// Shows counts to players.
struct TextToLettersConverter {
    // 1234 becomes "1.23K". The digits are cut exactly, halves to the even neighbour, as in a ledger.
    static std::string FormatValue(std::int64_t value, int countDigit = 2);
    // "1.19K/1.2K" for 1199 of 1200: only who has reached the goal reads the same number twice.
    static std::string FormatProgress(std::int64_t progress, std::int64_t goal);
    // "123 456"
    static std::string FormatWithSpace(std::int64_t number);
};

}
