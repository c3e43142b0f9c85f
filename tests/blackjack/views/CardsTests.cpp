/*
 * Drives the cards through dealing, shaking, fading, pooling and folding, and checks their names,
 * places and materials at chosen moments. The state lies in two services: the view service has the
 * card objects, the layout service their places. Deal feeds both directly, without a tap on the
 * deck, so a test that empties the table has to clear both as well. Between steps, Run moves the
 * game's loop on by a set time.
 */
#include "TableScreen.hpp"

#include "engine/config/Config.hpp"
#include "features/blackjack/ICardLayoutService.hpp"
#include "features/blackjack/ICardViewService.hpp"
#include "features/blackjack/ICardsFactory.hpp"
#include "features/blackjack/cards/CardData.hpp"
#include "features/blackjack/views/cards/BlackJackCardMaterialsProviderMonoComponent.hpp"
#include "features/blackjack/views/cards/CardLayoutConfig.hpp"

using namespace Features::BlackJack;
using namespace engine;
using testing::ElementsAre;

class CardsOnTheTable : public TableScreen {
protected:
    ICardViewService& Cards() { return Table<ICardViewService>(); }
    std::vector<std::string> Names() {
        std::vector<std::string> names;
        for (const auto& card : Cards().GetCardViews())
            names.push_back(card->Holder().Name());
        return names;
    }
    // As a hand does it, without its flight.
    void Deal(int count) {
        // The values start at 2 and serve as the card type too, so Deal(3) lays out 2, 3 and 4,
        // and Deal(6) ends at 7.
        for (int value = 2; value < 2 + count; ++value)
            Table<ICardLayoutService>().AddCard(
                *Cards().SpawnCard({.CardValue{value}, .CardValueType = CardValueType(value)}));
        Table<ICardLayoutService>().UpdateLayoutStaticPositionsForce();
    }
    const Material& FrontOf(const Ref<Foundation::Actor>& card) {
        return *card->ResolveMonoComponent<BlackJackCardMaterialsProviderMonoComponent>()
                    ->Materials()
                    .front();
    }
};

TEST_F(CardsOnTheTable, AreThereBeforeTheFirstHand) {
    EXPECT_EQ(Table<ICardsFactory>().GetCardViews().size(), 5u) << "a booster of the last session gilds them";
}

TEST_F(CardsOnTheTable, FlyToTheirPlacesAndLieFaceUp) {
    const Config<CardLayoutConfig> layout;
    Tap("Deck");
    const auto first = Cards().GetCardViews().at(0);
    EXPECT_FALSE(first->Holder().Find("Body/Front")->Get<SpriteRenderer>()->IsEnabled())
        << "it leaves face down";
    Run(0.9);
    EXPECT_THAT(Names(), ElementsAre("Card_Val=10", "Card_Val=8"));
    for (std::size_t index = 0; index < 2; ++index) {
        const SceneObject& card = Cards().GetCardViews()[index]->Holder();
        const Vector3 target = layout->GetLayoutDataPositionsByIndex(index);
        EXPECT_LT((card.GetTransform().LocalPosition() - target).Length(), 0.001f) << index;
        EXPECT_FLOAT_EQ(card.GetTransform().LocalScale().x, 0.9f);
        EXPECT_TRUE(card.Find("Body/Front")->Get<SpriteRenderer>()->IsEnabled());
        EXPECT_FALSE(card.Find("Body/Back")->Get<SpriteRenderer>()->IsEnabled());
    }
}

TEST_F(CardsOnTheTable, AreAsNewWhenTheyAreDealtAgain) {
    Deal(6); // more than the pool holds at first
    EXPECT_THAT(Names(), ElementsAre("Card_Val=2", "Card_Val=3", "Card_Val=4", "Card_Val=5", "Card_Val=6",
                                     "Card_Val=7"));
    // Plain auto makes a copy of the list, so these cards can still be compared after the service
    // has taken its views back.
    const auto lost = Cards().GetCardViews();
    Cards().TremblingCards({});
    Run(0.35);
    Cards().FadeAllCards({});
    Run(0.2);
    // An alpha of 0 and a strong effect are what a pooled card would carry into its next hand if
    // nothing reset them.
    EXPECT_FLOAT_EQ(FrontOf(lost.front()).Color.a, 0);
    EXPECT_GT(FrontOf(lost.front()).EffectAmount, 0.5f);

    Cards().ReturnViewsToPool();
    Table<ICardLayoutService>().Reset();
    EXPECT_FALSE(lost.front()->Holder().IsActive());
    Deal(6);
    for (const auto& card : Cards().GetCardViews()) {
        EXPECT_TRUE(std::ranges::count(lost, card)) << "no new card was needed";
        EXPECT_FLOAT_EQ(FrontOf(card).Color.a, 1);
        EXPECT_FLOAT_EQ(FrontOf(card).EffectAmount, 0);
    }
}

TEST_F(CardsOnTheTable, GoToTheFoldOneAfterTheOther) {
    Deal(3);
    const CompletionSource<> firstLanded;
    const Task<> fold = Cards().MoveCardsToFold({3, -4, 0}, firstLanded, {});
    // The first landing has to fall between 0.4 and 0.5 seconds, and the end of the whole fold
    // between 0.5 and 0.62.
    Run(0.4);
    EXPECT_FALSE(firstLanded.IsCompleted());
    Run(0.1);
    EXPECT_TRUE(firstLanded.IsCompleted()) << "the last card leaves first";
    EXPECT_FALSE(fold.IsFinished());
    Run(0.12);
    EXPECT_TRUE(fold.IsFinished());
    // The front card is the last to leave, so its place is the one that shows the fold carried
    // through to the end.
    EXPECT_NEAR(Cards().GetCardViews().front()->GetTransform().Position().x, 3, 0.01);
}
