#include "features/blackjack/cards/CombosCalculator.hpp"
#include "features/blackjack/cards/ResultCalculator.hpp"

#include <gmock/gmock.h>

using namespace Features::BlackJack;
using testing::Each;
using testing::Field;
using testing::SizeIs;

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

class Combos : public testing::Test {
protected:
    static CombosCalculator& Calculator() {
        static CombosCalculator calculator;
        static const bool isReady = (calculator.Initialize(), true);
        (void)isReady;
        return calculator;
    }
    static int TotalOf(const std::vector<Card>& cards) {
        int total = 0;
        for (const Card& card : cards)
            total += std::min(int(card.CardValueType), 10);
        return total;
    }
    static std::ptrdiff_t EventCardsOf(const std::vector<Card>& cards) {
        return std::ranges::count_if(
            cards, [](const Card& card) { return card.CardValueType <= CardValueType::Eight; });
    }
};

TEST_F(Combos, AreAllThatDontBeginWithAPairOfAnotherMeaning) {
    const std::vector<std::pair<int, std::vector<std::size_t>>> cases{
        {2, {86, 80, 64, 64, 96, 0, 0, 0, 0, 0}},
        {3, {1216, 1336, 1388, 1460, 1468, 1752, 1524, 1364, 1160, 1020}},
        {4, {4909, 6064, 7456, 8784, 10224, 11530, 13349, 14860, 15764, 16494}},
    };
    for (const auto& [length, counts] : cases)
        for (std::size_t index = 0; index < counts.size(); ++index)
            EXPECT_EQ(Calculator().CountCombos(16 + int(index), length), counts[index])
                << length << " cards with " << 16 + index;
}

TEST_F(Combos, HoldTheTotalAndTheEventCardsAskedFor) {
    struct Case {
        int Total, Length, EventCards;
        std::size_t Cards;
    };
    for (const Case& wanted : {Case{16, 2, 0, 2}, Case{24, 4, 0, 4}, Case{16, 2, 2, 2}, Case{19, 2, 1, 3},
                               Case{16, 3, 4, 4}, Case{25, 3, 3, 4}})
        for (int deal = 0; deal < 50; ++deal) {
            const auto cards = Calculator().GetCombo(wanted.Total, wanted.Length, wanted.EventCards);
            EXPECT_THAT(cards, SizeIs(wanted.Cards));
            EXPECT_EQ(TotalOf(cards), wanted.Total);
            EXPECT_GE(EventCardsOf(cards), wanted.EventCards);
        }
}

TEST_F(Combos, RefuseWhatNoCardsCanMake) {
    EXPECT_THROW(Calculator().GetCombo(21, 2, 0), std::out_of_range);
    EXPECT_THROW(Calculator().GetCombo(16, 5, 5), std::out_of_range);
    EXPECT_THROW(Calculator().GetCombo(16, 4, 5), std::runtime_error);
}

TEST_F(Combos, GiveADoubleInTwoColours) {
    std::set<Card> seen;
    for (int deal = 0; deal < 200; ++deal) {
        const auto cards = Calculator().GetDouble(CardValueType::Ten);
        ASSERT_THAT(cards, SizeIs(2));
        EXPECT_THAT(cards, Each(Field(&Card::CardValueType, CardValueType::Ten)));
        EXPECT_NE(cards[0].CardColorType, cards[1].CardColorType);
        seen.insert(cards.begin(), cards.end());
    }
    EXPECT_THAT(seen, SizeIs(4));
}

}
