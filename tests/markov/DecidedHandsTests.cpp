#include "tools/odds/OddsReport.hpp"

#include "features/handevents/IHandEventsInformant.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"

#include <cmath>
#include <gmock/gmock.h>

using namespace Features::BlackJack;
using namespace Tools;
using testing::AllOf;
using testing::Ge;
using testing::Le;

namespace {

constexpr int manyHands = 100'000;

TEST(DecidedHands, AreDealtAsTheyWereDecided) {
    SimulatedTable table({});
    const std::map<UniqueResultType, CardValueType> pairs{{UniqueResultType::Jacks, CardValueType::Jack},
                                                          {UniqueResultType::Queens, CardValueType::Queen},
                                                          {UniqueResultType::Kings, CardValueType::King},
                                                          {UniqueResultType::Tens, CardValueType::Ten},
                                                          {UniqueResultType::Nines, CardValueType::Nine}};
    for (int deal = 0; deal < manyHands; ++deal) {
        const SimulatedHand hand = table.Deal();
        const auto& first = hand.Cards.at(0);
        const auto& second = hand.Cards.at(1);
        const bool isPayingPair =
            first.CardValueType == second.CardValueType && first.CardValueType >= CardValueType::Nine;
        if (const auto pair = pairs.find(hand.Result); pair != pairs.end()) {
            ASSERT_EQ(hand.Cards.size(), 2u);
            ASSERT_TRUE(isPayingPair && first.CardValueType == pair->second) << engine::NameOf(hand.Result);
            ASSERT_NE(first.CardType, second.CardType);
        } else if (hand.Result == UniqueResultType::OverDraw) {
            ASSERT_THAT(hand.Value, AllOf(Ge(22), Le(24)));
            ASSERT_EQ(hand.Coins, 0);
        } else {
            ASSERT_EQ(hand.Value, int(hand.Result));
            ASSERT_FALSE(isPayingPair) << "a total never opens with a pair that means something else";
            ASSERT_GT(hand.Coins, 0);
        }
    }
}

TEST(DecidedHands, ComeAsOftenAsTheGraphPromises) {
    for (const bool hasLucky : {false, true}) {
        SimulatedTable table({.HasLucky = hasLucky, .Shields = hasLucky});
        const OddsReport report(table, manyHands);
        for (const OddsReport::Line& line : report.Lines()) {
            const double spread = std::sqrt(line.Chance * (1 - line.Chance) / double(line.Draws));
            EXPECT_NEAR(line.Share(), line.Chance, 5 * spread) << line.Name << (hasLucky ? " with luck" : "");
        }
        EXPECT_LE(report.LongestWait(), hasLucky ? 18 : 28) << "the graph's maximum ends every drought";
    }
}

class RunningEvents final : public engine::Object, public Features::HandEvents::IHandEventsInformant {
public:
    bool HasEventBar() const override { return true; }
    void ResetEventBarCards() override { ++Resets; }
    std::optional<int> MagicNumber() const override { return Number; }
    bool HasTournament() const override { return false; }

    int Resets = 0;
    std::optional<int> Number;
};

TEST(DecidedHands, CarryEventCardsWhileAnEventBarRuns) {
    SimulatedTable table({});
    table.Scope().Bind<RunningEvents, Features::HandEvents::IHandEventsInformant>();
    const auto& data = table.Scope().Get<Markov::BlackJackMarkovProcessData>();
    std::map<int, int> hands;
    int twentyOnes = 0;
    for (int deal = 0; deal < manyHands / 10; ++deal) {
        const SimulatedHand hand = table.Deal();
        const auto eventCards = std::ranges::count_if(
            hand.Cards, [](const CardData& card) { return card.CardValueType <= CardValueType::Eight; });
        ASSERT_GE(eventCards, data.CountEventCards);
        ++hands[data.CountEventCards];
        if (hand.Result == UniqueResultType::TwentyOne) {
            ASSERT_EQ(data.CountEventCards, 0);
            ++twentyOnes;
        }
    }
    for (int cards = 0; cards <= 4; ++cards)
        EXPECT_GT(hands[cards], 0) << cards << " event cards";
    EXPECT_EQ(table.Scope().Get<RunningEvents>().Resets, twentyOnes);
}

TEST(DecidedHands, BringTheMagicNumberMoreOftenWhileItsEventRuns) {
    SimulatedTable table({});
    table.Scope().Bind<RunningEvents, Features::HandEvents::IHandEventsInformant>();
    const auto countTwenties = [&] {
        int count = 0;
        for (int deal = 0; deal < manyHands / 10; ++deal)
            count += table.Deal().Result == UniqueResultType::Twenty;
        return count;
    };
    const int usually = countTwenties();
    table.Scope().Get<RunningEvents>().Number = 20;
    EXPECT_GT(countTwenties(), usually * 3 / 2);
}

}
