/*
 * Checks number formatting, player names, name indexes, rounding and random ranges, mostly through
 * tables of inputs and exact results. The cases sit where rules collide: halves, unit borders, the
 * ends of the 64-bit range, and characters that take more than one code unit. Rounding differs
 * from helper to helper, so the expected values of one must not be carried over to another.
 */
#include "foundation/math/MathExtensions.hpp"
#include "foundation/math/RandomExtensions.hpp"
#include "foundation/names/IndexGenerator.hpp"
#include "foundation/text/PlayerNameConverter.hpp"
#include "foundation/text/TextToLettersConverter.hpp"

#include <gtest/gtest.h>

using namespace Foundation;

TEST(TextToLettersConverter, ShortensExactlyWithHalvesToTheEvenDigit) {
    struct Case {
        std::int64_t Value;
        int Digits;
        const char* Text;
    };
    // Halves go to the even digit: 1.235 and 1.245 both become 1.24. The unit is chosen before
    // rounding, so 999'999 reads 1000K and not 1M. Negative numbers are not shortened, which also
    // spares INT64_MIN a negation that would overflow.
    for (const Case& each :
         {Case{0, 2, "0"}, Case{999, 2, "999"}, Case{1000, 2, "1K"}, Case{1234, 2, "1.23K"},
          Case{1235, 2, "1.24K"}, Case{1245, 2, "1.24K"}, Case{1500, 2, "1.5K"}, Case{999'999, 2, "1000K"},
          Case{2'500'000'000, 2, "2.5B"}, Case{1'000'000'000'000'000, 2, "1000T"}, Case{-5000, 2, "-5000"},
          Case{1500, 0, "2K"}, Case{2500, 0, "2K"}, Case{INT64_MAX, 2, "9223372.04T"},
          Case{INT64_MIN, 2, "-9223372036854775808"}})
        EXPECT_EQ(TextToLettersConverter::FormatValue(each.Value, each.Digits), each.Text) << each.Value;
    EXPECT_EQ(TextToLettersConverter::FormatWithSpace(123456), "123 456");
    EXPECT_EQ(TextToLettersConverter::FormatWithSpace(-1234), "-1 234");
    // The sign is not counted as a digit, or a space would follow it.
    EXPECT_EQ(TextToLettersConverter::FormatWithSpace(-123), "-123");
}

TEST(TextToLettersConverter, ShowsOnlyFullProgressAsFull) {
    struct Case {
        std::int64_t Progress, Goal;
        const char* Text;
    };
    // Progress is rounded down and the goal up, so 1272 of 1273 reads 1.27K/1.28K and cannot look
    // complete. Once the goal is reached, progress takes the goal's own text, and 1300 of 1273
    // shows no more than that.
    for (const Case& each : {Case{0, 25, "0/25"}, Case{24, 25, "24/25"}, Case{900, 1200, "900/1.2K"},
                             Case{1199, 1200, "1.19K/1.2K"}, Case{1200, 1200, "1.2K/1.2K"},
                             Case{1272, 1273, "1.27K/1.28K"}, Case{1273, 1273, "1.28K/1.28K"},
                             Case{1300, 1273, "1.28K/1.28K"}, Case{999'999, 1'000'000, "999.99K/1M"}})
        EXPECT_EQ(TextToLettersConverter::FormatProgress(each.Progress, each.Goal), each.Text);
}

TEST(PlayerNameConverter, NeverCutsACharacterInHalf) {
    EXPECT_EQ(PlayerNameConverter::FormatName("Maximilian", 10), "Maximilian");
    EXPECT_EQ(PlayerNameConverter::FormatName("Maximilianus", 10), "Maximilian...");
    EXPECT_EQ(PlayerNameConverter::FormatName("Jürgenß", 7), "Jürgenß");
    // The limit counts UTF-16 units. The third character takes two, which would make 4 of 3, so it
    // is left out whole. The dots are not counted.
    EXPECT_EQ(PlayerNameConverter::FormatName("ab𠮷cd", 3), "ab...");
}

TEST(PlayerNameConverter, ShowsWhatIsLeftWithoutTheLettersThatNoFontHas) {
    for (const char* name : {"Владимир", "李雷", "홍길동", "Ömer Şık"})
        EXPECT_EQ(PlayerNameConverter::FormatName(name, 10), name);
    for (const char* name : {"عمر", "محمد علي", "राम कुमार", "ไทย ดี", "משה כהן", "🎉", "   ", "　"})
        EXPECT_EQ(PlayerNameConverter::FormatName(name, 10), "Player") << name;
    // Unsupported characters go before the name is cut. The six leading emoji alone take 12 units,
    // so cutting to 10 first would leave nothing of the name.
    EXPECT_EQ(PlayerNameConverter::FormatName("🎉🎉🎉🎉🎉🎉 محمد Max 🎉", 10), "Max");
}

TEST(PlayerNameConverter, ShowsWhatLooksLikeATagAsItIsWritten) {
    // The cut comes first and keeps ten characters as the player typed them. Only then is the
    // opening bracket escaped, so the two added characters do not use up the limit.
    EXPECT_EQ(PlayerNameConverter::FormatName("<size=9999>W", 10), "<<>size=9999...");
}

TEST(IndexGenerator, KeepsTheNumbersOfStoredNames) {
    EXPECT_EQ(IndexGenerator::GenerateIndex(""), 0);
    // A fixed number guards the calculation: names already stored by index would no longer match
    // if it changed. Negative results are valid.
    EXPECT_EQ(IndexGenerator::GenerateIndex("BlackjackGamePanel"), -190173401);
}

TEST(MathExtensions, RoundsAsEachCallPromises) {
    // Halves go to the even thousand here: 2500 falls to 2000 while 3500 rises to 4000.
    for (const auto& [number, rounded] : {std::pair{1499, 1000}, {2500, 2000}, {3500, 4000}, {-2500, -2000}})
        EXPECT_EQ(MathExtensions::RoundToNearestThousand(number), rounded);
    // Halves go away from zero here: 1250 becomes 1300, where rounding to even would give 1200.
    // Two digits or fewer stay as they are.
    for (const auto& [number, rounded] : {std::pair{99, 99},
                                          {100, 100},
                                          {995, 1000},
                                          {999, 1000},
                                          {1250, 1300},
                                          {12345, 12000},
                                          {-1250, -1300}})
        EXPECT_EQ(MathExtensions::RoundLongToTwoSignificantDigits(number), rounded);
    // 30 lies two range lengths above 10, (30 - 10) / (20 - 10) = 2, and the result is not held to
    // 1.
    EXPECT_EQ(MathExtensions::GetClampedValueFromZeroToOne(30, 10, 20, 0, 1), 2);
}

TEST(RandomExtensions, DrawsBothEndsOfALongRange) {
    bool hasLow = false, hasHigh = false;
    for (int draw = 0; draw < 200; ++draw) {
        // The bounds are given in reverse on purpose, and both belong to the range. With three
        // possible values, 200 draws miss one end with a chance of about (2/3)^200.
        const std::int64_t value = RandomExtensions::GetRandom(std::int64_t(5), std::int64_t(3));
        EXPECT_TRUE(value >= 3 && value <= 5);
        hasLow |= value == 3;
        hasHigh |= value == 5;
    }
    EXPECT_TRUE(hasLow && hasHigh);
    // This range holds 2^64 values, a count that no 64-bit number can represent.
    EXPECT_THROW(RandomExtensions::GetRandom(INT64_MIN, INT64_MAX), std::invalid_argument);
}
