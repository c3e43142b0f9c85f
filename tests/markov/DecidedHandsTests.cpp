#include "tools/odds/FirstWeek.hpp"
#include "tools/odds/OddsReport.hpp"

#include "features/blackjack/decks/Combinations.hpp"
#include "features/eventbar/IEventBarGameContentEntity.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/magicnumber/IMagicNumberGameContentEntity.hpp"
#include "game/Features.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"

#include <cmath>
#include <gmock/gmock.h>
#include <ranges>

using namespace Features::BlackJack;
using namespace Tools;
using testing::AllOf;
using testing::Ge;
using testing::Le;

namespace {

constexpr int manyHands = 100'000;

// The modes know what the games of pairs pay.
class AllFeatures final : public testing::Environment {
    void SetUp() override { Cardkeep::AddFeatures(); }
};
[[maybe_unused]] const auto* const allFeatures = testing::AddGlobalTestEnvironment(new AllFeatures);

TEST(DecidedHands, AreDealtAsTheyWereDecided) {
    SimulatedTable table({});
    const auto& pairs = table.Scope().Get<Combinations>();
    for (int deal = 0; deal < manyHands; ++deal) {
        const SimulatedHand hand = table.Deal();
        const auto& first = hand.Cards.at(0);
        const auto& second = hand.Cards.at(1);
        const bool isPayingPair =
            first.CardValueType == second.CardValueType && pairs.Find(first.CardValueType);
        if (const Combination* pair = pairs.Find(hand.Result)) {
            ASSERT_EQ(hand.Cards.size(), 2u);
            ASSERT_TRUE(isPayingPair && first.CardValueType == pair->ComboCard)
                << engine::NameOf(hand.Result);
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

// The most that a player wins back who bets high after so many hands without a pair of nines, and else
// nothing.
double BestEnergyBack(SimulatedPlayer player) {
    SimulatedTable table(player);
    std::vector<std::pair<int, std::int64_t>> byWait; // hands, and the energy that they have paid
    std::size_t wait = 0;
    for (int deal = 0; deal < 5 * manyHands; ++deal) {
        const SimulatedHand hand = table.Deal();
        byWait.resize(std::max(byWait.size(), wait + 1));
        ++byWait[wait].first;
        byWait[wait].second += hand.Energy;
        wait = hand.Result == UniqueResultType::Nines ? 0 : wait + 1;
    }
    constexpr int enoughHands = 5000;
    double best = 0, hands = 0, energy = 0;
    for (const auto& [count, paid] : std::views::reverse(byWait)) {
        energy += double(paid);
        if ((hands += count) >= enoughHands)
            best = std::max(best, energy / hands);
    }
    return best;
}

TEST(DecidedHands, NeverGiveMoreEnergyBackThanTheyTake) {
    for (const bool hasLucky : {false, true})
        EXPECT_LE(BestEnergyBack({.HasLucky = hasLucky}), 0.6) << (hasLucky ? "with luck" : "without luck");
}

using namespace Features::EventBar;

class EventBar final : public engine::Object, public IEventBarGameContentEntity {
public:
    engine::Scope& Container() override { throw std::logic_error("nobody asks for it here"); }
    void ResetCardsCounter() override { ++Resets; }

    int Resets = 0;
};
class MagicTwenty final : public engine::Object, public Features::MagicNumber::IMagicNumberGameContentEntity {
public:
    int MagicNumber() const override { return 20; }
};

class RunningEvents final : public engine::Object,
                            public Features::GlobalEvents::IGlobalEventsGameContentService {
public:
    using Entities = std::vector<engine::Ref<engine::Object>>;
    engine::Task<> DeactivateAll() override { co_return; }
    engine::Task<> Deactivate(IsWanted) override { co_return; }
    engine::Task<> Deactivate(engine::Ref<Features::GlobalEvents::GameContentEntity>) override { co_return; }
    engine::Task<> Activate(Features::GlobalEvents::EventCalendarData) override { co_return; }
    bool IsTaken(Features::GlobalEvents::ContentType) const override { return false; }
    bool IsComing(Features::GlobalEvents::ContentType) const override { return false; }
    Entities LiveEntities() const override { return Live; }
    engine::Task<> SetupEventsToActivate(std::vector<Features::GlobalEvents::EventCalendarData>) override {
        co_return;
    }
    engine::Task<> AddGameContentEntity(Features::GlobalEvents::EventCalendarData) override { co_return; }

    Entities Live;
};

TEST(DecidedHands, CarryEventCardsWhileAnEventBarRuns) {
    SimulatedTable table({});
    EventBar eventBar;
    RunningEvents events;
    events.Live = {eventBar};
    table.Scope().BindInstance<Features::GlobalEvents::IGlobalEventsGameContentService>(events);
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
    EXPECT_EQ(eventBar.Resets, twentyOnes);
}

TEST(DecidedHands, BringTheMagicNumberMoreOftenWhileItsEventRuns) {
    SimulatedTable table({});
    MagicTwenty magicTwenty;
    RunningEvents events;
    table.Scope().BindInstance<Features::GlobalEvents::IGlobalEventsGameContentService>(events);
    const auto countTwenties = [&] {
        int count = 0;
        for (int deal = 0; deal < manyHands / 10; ++deal)
            count += table.Deal().Result == UniqueResultType::Twenty;
        return count;
    };
    const int usually = countTwenties();
    events.Live = {magicTwenty};
    EXPECT_GT(countTwenties(), usually * 3 / 2);
}

TEST(FirstWeek, NeitherStarvesNorBuriesANewPlayer) {
    for (int player = 0; player < 10; ++player) {
        const FirstWeek week;
        EXPECT_GE(week.Days().front().Upgrades, 15) << week.Text();
        EXPECT_LE(week.Days().front().Kingdom, 2) << week.Text();
        EXPECT_THAT(week.Days().back().Kingdom, AllOf(Ge(3), Le(5))) << week.Text();
        for (const FirstWeek::Day& day : week.Days())
            EXPECT_GE(day.Upgrades, 1) << week.Text();
    }
}

}
