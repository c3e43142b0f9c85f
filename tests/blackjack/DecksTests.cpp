#include "features/blackjack/cards/ResultCalculator.hpp"
#include "features/blackjack/decks/ComboRewards.hpp"
#include "features/blackjack/decks/DeckDataService.hpp"
#include "features/blackjack/decks/DeckLevelsService.hpp"
#include "features/blackjack/decks/DeckStorage.hpp"

#include <gmock/gmock.h>

using namespace Features::BlackJack;

namespace {

class Decks : public testing::Test {
protected:
    Decks() {
        _scope->Bind<DeckDataService, IDeckDataService>();
        _scope->Bind<ComboRewards>();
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
        const auto reward = _scope->Get<ComboRewards>().GetCombo(first, second);
        rewards.emplace(reward ? reward->Class().Name : "none");
        const int value = ResultCalculator(hand).GetResult();
        EXPECT_GE(value, ResultCalculator::MinResult);
        wins.insert(value <= ResultCalculator::MaxResult);
    }
    EXPECT_THAT(rewards, testing::ElementsAre("EnergyReward", "GameModeReward", "ShieldsReward", "none"));
    EXPECT_EQ(wins.size(), 2u);
}

TEST_F(Decks, PayAPairWithARewardThatIsTheCallersOwn) {
    auto& rewards = _scope->Get<ComboRewards>();
    const int nine = Data().GetCardId(CardType::Blue, CardValueType::Nine);
    const int otherNine = Data().GetCardId(CardType::Green, CardValueType::Nine);
    const int ten = Data().GetCardId(CardType::Green, CardValueType::Ten);
    const auto energy = std::dynamic_pointer_cast<Rewards::EnergyReward>(rewards.GetCombo(nine, otherNine));
    const auto count = std::exchange(energy->Count, 1000);
    EXPECT_EQ(rewards.GetCombo(nine, otherNine)->Value(), count);
    EXPECT_EQ(rewards.GetCombo(nine, ten), nullptr);
    EXPECT_EQ(rewards.GetCombo(nine, 0), nullptr);
}

}
