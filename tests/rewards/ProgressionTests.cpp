#include "features/progression/IKingdomAdvancementCardValueService.hpp"
#include "features/progression/IKingdomAdvancementContentOpener.hpp"
#include "features/progression/IQuestService.hpp"
#include "rewards/PurseGame.hpp"

using namespace Features::Progression;
using testing::ElementsAre;
using enum KingdomAdvancementCardType;

namespace {

// One crown reaches the first levels, five all other cards.
class KingdomOfAPlayer : public PurseGame {
protected:
    void OpenAndListen() {
        Start();
        _claims = Get<IKingdomAdvancementEventService>().OnCardClaimed().Subscribe(
            [this](const KingdomAdvancementCardData& card) { Claimed.push_back(card.Name); });
    }
    IKingdomAdvancementDataService& Cards() { return Get<IKingdomAdvancementDataService>(); }
    bool IsOpen(KingdomAdvancementCardType type) {
        return Get<IKingdomAdvancementContentOpener>().IsContentOpened(type);
    }

    std::vector<std::string> Claimed;

private:
    engine::Subscription _claims;
};

TEST_F(KingdomOfAPlayer, UnlocksCardsWithCrownsAndKeepsThem) {
    OpenAndListen();
    EXPECT_THAT(Claimed, ElementsAre());
    EXPECT_FALSE(IsOpen(Bet));
    Await(Wallet().Crown.Add(4, Why()));
    EXPECT_THAT(Claimed, ElementsAre("Store", "Wall", "Bets"));
    EXPECT_TRUE(IsOpen(Bet));
    Loop->Run(1);
    Await(Wallet().Crown.Sub(2, Why()));
    Restart();
    EXPECT_TRUE(IsOpen(Bet));
    EXPECT_EQ(Cards().ClaimedLevel(Energy_capacity), 2);
    EXPECT_EQ(Cards().ReachedLevel(Energy_capacity, 3), 1);
    EXPECT_EQ(Cards().ReachedLevel(Energy_capacity, 0), 1);
    EXPECT_EQ(Cards().ClaimedLevel(Raids), 1) << "without any card";
}

// An attack takes a crown while he is away; a repair brings it back.
TEST_F(KingdomOfAPlayer, HasHisRoomAgainWhenHisCrownsAreBack) {
    Start();
    Await(Wallet().Crown.Add(5, Why()));
    const auto room = [this] {
        return std::pair(Energy().MaxEnergy(), Get<Rewards::IShieldsService>().MaxShield());
    };
    const auto full = room();
    Loop->Run(1);
    Await(Wallet().Crown.Sub(5, Why()));
    Restart();
    EXPECT_LT(room().first, full.first);
    EXPECT_LT(room().second, full.second);
    Await(Wallet().Crown.Add(5, Why()));
    EXPECT_EQ(room(), full);
}

TEST_F(KingdomOfAPlayer, ClaimsWithoutNewsWhatWasReachedBeforeTheStart) {
    Start();
    Server->SetBalance("crown", 5);
    Restart();
    EXPECT_TRUE(IsOpen(Bet));
    Await(Cards().ForceReset());
    EXPECT_FALSE(IsOpen(Bet));
}

TEST_F(KingdomOfAPlayer, ShowsTheValueOfACard) {
    Start();
    auto& values = Get<IKingdomAdvancementCardValueService>();
    const KingdomAdvancementCardData card{.Type = Shield_capacity, .Level = 2};
    EXPECT_EQ(values.GetCardValue(card), 4);
    EXPECT_EQ(values.GetTextRewardFormat(card, "4"), "x4");
    EXPECT_THROW(values.GetCardValue({.Type = Bet}), std::out_of_range);
}

TEST_F(KingdomOfAPlayer, GivesANewPlayerEveryBasicLevel) {
    TablesFolder = engine::ContentFolder() / "tables";
    Start();
    EXPECT_GT(Energy().MaxEnergy(), 0);
    EXPECT_GT(Get<Rewards::IShieldsService>().MaxShield(), 0);
    EXPECT_TRUE(IsOpen(Bet));
    EXPECT_TRUE(IsOpen(Auto_play));
    for (const auto type : {Royal_hunt, Raids, Attack, WinCombo})
        EXPECT_EQ(Cards().ClaimedLevel(type), 1) << engine::NameOf(type);
    auto& values = Get<IKingdomAdvancementCardValueService>();
    for (const auto type : {Shield_capacity, Energy_capacity, Royal_hunt, Raids, Attack, WinCombo}) {
        double last = 0;
        for (const SharedCard& card : Cards().KingdomAdvancementCards(type)) {
            EXPECT_GT(values.GetCardValue(*card), last) << card->Name << " " << card->Level;
            last = values.GetCardValue(*card);
        }
    }
}

TEST_F(KingdomOfAPlayer, ShowsEachKindOfQuestByItsOwnIcon) {
    Start();
    std::set<engine::SpriteHandle> icons;
    const auto kinds = engine::TypeOf<QuestType>().Values;
    for (const auto& kind : kinds)
        icons.insert(Get<IQuestService>().GetQuestIcon(QuestType(kind.Value)));
    EXPECT_EQ(icons.size(), kinds.size());
}

TEST_F(KingdomOfAPlayer, PutsOnlyTheGoalIntoAQuestsText) {
    Start();
    EXPECT_EQ(Get<IQuestService>().GetQuestDescription(QuestType::OpenChest, 3), "Open 3 of {1} chests");
    EXPECT_EQ(Get<IQuestService>().GetQuestDescription(QuestType::OpenDoor, 1), "Open a gate");
    EXPECT_EQ(Get<IQuestService>().GetQuestDescription(QuestType::OpenDoor, 2), "Open 2 gates");
}

}
