#include "engine/storage/Files.hpp"
#include "features/blackjack/cards/ResultCalculator.hpp"
#include "features/blackjack/decks/Combinations.hpp"
#include "features/blackjack/decks/DeckDataService.hpp"
#include "features/blackjack/decks/DeckLevelsService.hpp"
#include "features/blackjack/decks/DeckStorage.hpp"
#include "features/blackjack/decks/PreparedDeck.hpp"
#include "foundation/names/OwnNames.hpp"
#include "support/LogCapture.hpp"

#include <gmock/gmock.h>
#include <unistd.h>

using namespace Features::BlackJack;

namespace {

class Decks : public testing::Test {
protected:
    Decks() {
        _scope->Bind<DeckDataService, IDeckDataService>();
        _scope->Bind<Combinations>();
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

// A feature's pair, as its folder would bring it.
class AddedPair : public Decks {
protected:
    void Write(const char* name, const std::string& reward) {
        Foundation::AddOwnName<UniqueResultType>(name);
        const std::filesystem::path folder = testing::TempDir() + "pair-" + std::to_string(getpid());
        std::filesystem::create_directories(folder / "config");
        for (const auto& entry : std::filesystem::directory_iterator(PROJECT_FOLDER "/content/config"))
            if (const auto link = folder / "config" / entry.path().filename(); !std::filesystem::exists(link))
                std::filesystem::create_symlink(entry.path(), link);
        engine::WriteFile(
            folder / "config" / (std::string(name) + ".json"),
            R"({ "Result": ")" + std::string(name) + R"(", "ComboCard": "Eight", "Reward": )" + reward +
                R"(, "Chances": { "Lucky": { "AverageCards": 9, "MaxCardsForCombination": 18 } } })");
        engine::SetContentFolder(folder);
        Combinations::Add(name);
    }
    ~AddedPair() override { engine::SetContentFolder(PROJECT_FOLDER "/content"); }
};

TEST_F(AddedPair, IsDealtAndDrawnLikeTheOthers) {
    Write("Eights", R"({ "BreedReward": "MoneyReward", "MoneyRewardAmount": 7000 })");
    auto& pairs = _scope->Get<Combinations>();
    const auto* eights = pairs.Find(Foundation::OwnName<UniqueResultType>("Eights"));
    ASSERT_TRUE(eights);
    EXPECT_EQ(eights->ComboCard, CardValueType::Eight);
    ASSERT_EQ(pairs.GetRarePairs().size(), 1u);
    EXPECT_EQ(pairs.GetRarePairs()[0].Chances.Lucky.AverageCards, 9);
}

TEST_F(AddedPair, IsRefusedWhenItPromisesWhatNoHandPays) {
    const LogCapture log;
    Write("Sevens", R"({ "BreedReward": "ChestReward" })");
    EXPECT_FALSE(_scope->Get<Combinations>().Find(Foundation::OwnName<UniqueResultType>("Sevens")));
    EXPECT_TRUE(log.Has("The pair Sevens promises a reward that no hand pays"));
}

}
