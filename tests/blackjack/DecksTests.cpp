#include "boot/modes/GameModes.hpp"
#include "engine/storage/Files.hpp"
#include "features/blackjack/cards/ResultCalculator.hpp"
#include "features/blackjack/decks/Combinations.hpp"
#include "features/blackjack/decks/CombosCalculator.hpp"
#include "features/blackjack/decks/DeckDataService.hpp"
#include "features/blackjack/decks/DeckLevelsService.hpp"
#include "features/blackjack/decks/DeckStorage.hpp"
#include "features/blackjack/decks/NetworkDealer.hpp"
#include "features/blackjack/decks/PreparedDeck.hpp"
#include "foundation/names/OwnNames.hpp"
#include "support/LogCapture.hpp"

#include <gmock/gmock.h>
#include <unistd.h>

using namespace Features::BlackJack;
using testing::Each;
using testing::Field;
using testing::SizeIs;

namespace {

class Decks : public testing::Test {
protected:
    Decks() {
        using enum Rewards::GameModeType;
        for (const auto game : {BiomeAttack, GatesRobbery, DuckHunt}) // else their pairs would pay nothing
            Boot::GameModes::Add({.LoadState = Boot::GlobalState(1000 + int(game)), .Game = game});
        _scope->Bind<DeckDataService, IDeckDataService>();
        _scope->Bind<Combinations>();
        _scope->Bind<CombosCalculator, ICombosCalculator>();
    }
    IDeckDataService& Data() { return _scope->Get<IDeckDataService>(); }

    engine::OpenScope _scope = engine::Scope::OpenRoot("Test");
};

TEST_F(Decks, HoldEachCardOnceUnderItsOwnNumber) {
    std::set<int> ids;
    for (const CardType color : {CardType::Blue, CardType::Purple, CardType::Green, CardType::Orange})
        for (int value = int(CardValueType::One); value <= int(CardValueType::King); ++value) {
            const int id = Data().GetCardId(color, CardValueType(value));
            ids.insert(id);
            EXPECT_EQ(Data().CreateGameDeck().Find(id)->CardValue, (CardValue{std::min(value, 10), 0}));
        }
    EXPECT_EQ(ids.size(), 52u);
    EXPECT_EQ(Data().GetCardsCountInDeck(), 52);
    EXPECT_EQ(Data().GetCardId(CardType::Green, CardValueType::Queen), 312)
        << "stored data knows the card by it";
}

TEST_F(Decks, ShowANewPlayerEveryKindOfHand) {
    const PreparedDeck deck = Data().CreatePreparedDeck();
    std::set<std::string> rewards;
    std::set<bool> wins;
    for (int index = 0; index < deck.Count(); ++index) {
        Hand hand;
        hand.AddToHand(deck.GetCardsDeal(index));
        const auto [first, second] = hand.GetHandsCombo();
        const auto* pair = _scope->Get<Combinations>().Find(first, second);
        rewards.emplace(pair ? pair->Reward->Class().Name : "none");
        const int value = ResultCalculator(hand).GetResult();
        EXPECT_GE(value, ResultCalculator::MinResult);
        wins.insert(value <= ResultCalculator::MaxResult);
    }
    EXPECT_THAT(rewards, testing::ElementsAre("EnergyReward", "GameModeReward", "ShieldsReward", "none"));
    EXPECT_EQ(wins.size(), 2u);
}

TEST_F(Decks, KnowPairsByTheirCardsAndByTheirResult) {
    auto& pairs = _scope->Get<Combinations>();
    const int nine = Data().GetCardId(CardType::Blue, CardValueType::Nine);
    const int otherNine = Data().GetCardId(CardType::Green, CardValueType::Nine);
    const int ten = Data().GetCardId(CardType::Green, CardValueType::Ten);
    ASSERT_TRUE(pairs.Find(nine, otherNine));
    EXPECT_EQ(pairs.Find(nine, otherNine), pairs.Find(UniqueResultType::Nines));
    EXPECT_FALSE(pairs.Find(nine, ten));
    EXPECT_FALSE(pairs.Find(nine, 0));
    EXPECT_FALSE(pairs.Find(UniqueResultType::Twenty));
}

// The different ones among so many hands that none of the expected is missing.
std::size_t CountCombos(ICombosCalculator& calculator, int total, int length, std::size_t expected) {
    std::set<std::vector<std::pair<CardType, CardValueType>>> combos;
    for (std::size_t hand = 0; hand < 25 * expected; ++hand) {
        std::vector<std::pair<CardType, CardValueType>> cards;
        for (const Card& card : calculator.GetCombo(total, length, 0))
            cards.emplace_back(card.CardColorType, card.CardValueType);
        combos.insert(std::move(cards));
    }
    return combos.size();
}

class Combos : public Decks {
protected:
    Combos() { Calculator().Initialize(); }
    ICombosCalculator& Calculator() { return _scope->Get<ICombosCalculator>(); }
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
        {2, {86, 80, 64, 64, 96}},
        {3, {1216, 1336, 1388, 1460, 1468, 1752, 1524, 1364, 1160, 1020}},
        {4, {4909, 6064, 7456}},
    };
    for (const auto& [length, counts] : cases)
        for (std::size_t index = 0; index < counts.size(); ++index)
            EXPECT_EQ(CountCombos(Calculator(), 16 + int(index), length, counts[index]), counts[index])
                << length << " cards with " << 16 + index;
    EXPECT_THROW(Calculator().GetCombo(21, 2, 0), std::out_of_range);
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

TEST_F(Combos, GetNoFurtherCardOnceTheyHaveWon) {
    _scope->Bind<Markov::BlackJackMarkovProcessData>();
    _scope->Bind<NetworkDealer>();
    auto& decided = _scope->Get<Markov::BlackJackMarkovProcessData>();
    const auto deck = Data().CreateGameDeck();
    std::map<UniqueResultType, int> handsWithAce;
    for (const UniqueResultType result : {UniqueResultType::Sixteen, UniqueResultType::Twenty,
                                          UniqueResultType::TwentyOne, UniqueResultType::OverDraw})
        for (int deal = 0; deal < 2000; ++deal) {
            decided.Result = result;
            decided.CountEventCards = deal % 5;
            int total = 0;
            bool hasAce = false;
            for (const int id : _scope->Get<NetworkDealer>().GetHand()) {
                ASSERT_LT(total, 16);
                ASSERT_LT(hasAce && total <= 11 ? total + 10 : total,
                          result == UniqueResultType::OverDraw ? 16 : 21);
                const CardData& card = *deck.Find(id);
                total += card.CardValue.MainValue;
                hasAce = hasAce || card.CardValueType == CardValueType::One;
            }
            handsWithAce[result] += hasAce;
        }
    EXPECT_GT(handsWithAce[UniqueResultType::Sixteen], 0); // or an ace would give a lost hand away
    EXPECT_GT(handsWithAce[UniqueResultType::Twenty], 0);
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

// A feature's pair, as its folder would bring it.
class AddedPair : public Decks {
protected:
    AddedPair() {
        std::filesystem::create_directories(_folder / "config");
        for (const auto& entry : std::filesystem::directory_iterator(PROJECT_FOLDER "/content/config"))
            std::filesystem::create_symlink(entry.path(), _folder / "config" / entry.path().filename());
        engine::SetContentFolder(_folder);
    }
    ~AddedPair() override {
        engine::SetContentFolder(PROJECT_FOLDER "/content");
        std::filesystem::remove_all(_folder);
    }
    void Add(const char* name, const std::string& card, const std::string& reward) {
        Foundation::AddOwnName<UniqueResultType>(name);
        engine::WriteFile(
            _folder / "config" / (std::string(name) + ".json"),
            R"({ "Result": ")" + std::string(name) + R"(", "ComboCard": ")" + card + R"(", "Reward": )" +
                reward +
                R"(, "Chances": { "Lucky": { "AverageCards": 9, "MaxCardsForCombination": 18 } } })");
        Combinations::Add(name);
    }
    static constexpr const char* Coins = R"({ "BreedReward": "MoneyReward", "MoneyRewardAmount": 7000 })";

private:
    const std::filesystem::path _folder = testing::TempDir() + "pair-" + std::to_string(getpid());
};

TEST_F(AddedPair, IsDealtAndDrawnLikeTheOthers) {
    Add("Eights", "Eight", Coins);
    const auto& pairs = _scope->Get<Combinations>();
    const auto* eights = pairs.Find(Foundation::OwnName<UniqueResultType>("Eights"));
    ASSERT_TRUE(eights);
    EXPECT_EQ(eights->ComboCard, CardValueType::Eight);
    ASSERT_EQ(pairs.GetRarePairs().size(), 1u);
    EXPECT_EQ(pairs.GetRarePairs()[0].Chances.Lucky.AverageCards, 9);
    auto& calculator = _scope->Get<CombosCalculator>();
    calculator.Initialize();
    EXPECT_EQ(CountCombos(calculator, 16, 2, 80), 80u) << "86 without the six pairs of eights";
}

TEST_F(AddedPair, IsRefusedWhenItCouldNotPay) {
    const LogCapture log;
    Add("Chests", "Two", R"({ "BreedReward": "ChestReward" })");
    Add("Slots", "Three", R"({ "BreedReward": "GameModeReward", "Mode": "MiniSlot" })");
    Add("OtherNines", "Nine", Coins);
    const auto& pairs = _scope->Get<Combinations>();
    for (const char* refused : {"Chests", "Slots", "OtherNines"})
        EXPECT_FALSE(pairs.Find(Foundation::OwnName<UniqueResultType>(refused))) << refused;
    EXPECT_TRUE(log.Has("The pair Chests is left out: no hand pays its reward"));
    EXPECT_TRUE(log.Has("The pair Slots is left out: no mode plays its game MiniSlot"));
    EXPECT_TRUE(log.Has("The pair OtherNines is left out: two cards Nine are Nines already"));
}

}
