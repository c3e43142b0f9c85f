#include "features/blackjack/cards/ResultCalculator.hpp"

#include <gtest/gtest.h>

using namespace Features::BlackJack;

namespace {

TEST(HandValue, TakesTheBestTotalUpToTwentyOne) {
    constexpr CardValue ace{1, 11};
    const std::vector<std::pair<std::vector<CardValue>, int>> cases{
        {{}, 0},
        {{{10, 0}, {6, 0}}, 16},
        {{{10, 0}, ace}, 21},
        {{{10, 0}, {5, 0}, ace}, 16},
        {{ace, ace}, 12},
        {{{10, 0}, {10, 0}, ace, ace}, 22},
    };
    for (const auto& [values, result] : cases)
        EXPECT_EQ(ResultCalculator::GetResult(values), result);
}

}
