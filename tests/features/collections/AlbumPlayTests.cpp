#include "engine/reflection/Json.hpp"
#include "engine/templates/Templates.hpp"
#include "engine/ui/Button.hpp"
#include "features/chests/CardsFan.hpp"
#include "features/collections/CollectableSaveData.hpp"
#include "features/collections/ICollectableGameContentEntity.hpp"
#include "features/collections/panel/SelectorCardViewMonoComponent.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/progression/IQuestService.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "rewards/views/RewardViewMonoComponent.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "support/WholeGame.hpp"

#include <fmt/format.h>

using Boot::GlobalState;
using Features::Collections::CollectableCardModel;
using Features::Collections::CollectableStorageData;
using Global::PanelName;
using testing::HasSubstr;
using testing::IsEmpty;
using testing::Not;

namespace {

class AlbumPlay : public WholeGame {
protected:
    AlbumPlay() {
        Play("tutorial off");
        Play("clock 2030-05-01 09:00:00");
        Server.Line().Server.SetTable("EventsCalendar.MainVersion",
                                      "GameContentType,GameContentID,DateStart,DateEnd,Context\n"
                                      "Collectable,Album,2030-05-01 00:00:00,2030-05-31 23:59:59,");
    }
    void OpenAlbum() {
        Play("tap CollectableButton");
        Run(1);
        ASSERT_TRUE(IsOpen(PanelName::CollectablePanel));
    }
    bool IsOpen(PanelName panel) { return Get<Ui::IPanelService>().IsOpen(panel); }
    CollectableStorageData Saved() {
        return engine::FromJsonText<CollectableStorageData>(
            Server.Line().Server.StoredObject("Event", "Collectable").value_or("{}"));
    }
    // Every copy counts.
    int CountCards() {
        int count = 0;
        for (const auto& [set, cards] : Saved().CollectableSaveData.CardsModels)
            for (const CollectableCardModel& card : cards)
                count += card.IsOpened + card.CountDuplicates;
        return count;
    }
    void FinishGiveout() {
        for (int second = 0; Get<Rewards::IGiveoutRewardsService>().GiveoutInProgress(); ++second) {
            ASSERT_LT(second, 60);
            if (IsOpen(PanelName::ChestGiverPanel))
                Play("tap ChestGiverPanel");
            Run(1);
        }
    }
};

}

TEST_F(AlbumPlay, BringsCardsFromAChestIntoTheAlbum) {
    GoToTheTable();
    Play("give Red_chest Blue_chest");
    Run(1);
    FinishGiveout();
    EXPECT_EQ(CountCards(), 6);
    EXPECT_EQ(Play("text CollectableButton/Body/Mark"), "6");
    OpenAlbum();
    EXPECT_EQ(Play("text Book/Progress/Label"), "6/108");
    Play("tap SetTile#1");
    Run(1);
    Play("tap BackButton");
    Play("tap CollectablePanel/CloseButton");
    Run(1);
    EXPECT_FALSE(IsOpen(PanelName::CollectablePanel));
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(AlbumPlay, CountsDownWhenANewCardIsLookedAt) {
    GoToTheTable();
    OpenAlbum();
    Play("tap CollectablePanel/CloseButton");
    Run(1);
    CollectableStorageData album = Saved();
    for (const int card : {0, 4})
        album.CollectableSaveData.CardsModels[0][card].IsOpened =
            album.CollectableSaveData.CardsModels[0][card].IsNew = true;
    Play("server set Event Collectable " + engine::ToJsonText(album));
    Game->Restart(true);
    GoToTheTable();
    OpenAlbum();
    Play("tap SetTile#1");
    Run(1);
    EXPECT_EQ(Play("text StripCell/Body/New/Count"), "2");
    Play("tap AlbumCard#2");
    EXPECT_EQ(Play("text StripCell/Body/New/Count"), "1");
}

TEST_F(AlbumPlay, GivesAChestsCardsOnceWheneverTheGameIsKilled) {
    using Features::Progression::QuestType;
    GoToTheTable();
    int chests = 0, countedChests = 0;
    const auto count = [this, &countedChests] {
        return Get<Features::Progression::IQuestService>().QuestUpdate().Subscribe(
            [&countedChests](QuestType type, int more) {
                countedChests += type == QuestType::OpenChest ? more : 0;
            });
    };
    engine::Subscription counting = count();
    for (double moment = 0; moment < 9; moment += 0.6) {
        Play("give Red_chest");
        ++chests;
        Run(moment);
        Game->Restart(true);
        counting = count();
        GoToTheTable();
        FinishGiveout();
        ASSERT_EQ(CountCards(), 3 * chests) << "killed after " << moment << " seconds";
        ASSERT_EQ(countedChests, chests) << "killed after " << moment << " seconds";
    }
}

TEST_F(AlbumPlay, LaysCardsOnASheetDuringTheStampsFestival) {
    GoToTheTable();
    Play("give Red_chest");
    Play("until ChestGiverPanel/TapHint 20");
    EXPECT_THROW(Play("until ChestGiverPanel/FestivalSheet 1"), Driving::DriveError);
    FinishGiveout();
    Play("booster StampsFestival Long");
    Play("give Red_chest");
    Play("until ChestGiverPanel/FestivalSheet 20");
    FinishGiveout();
    EXPECT_EQ(CountCards(), 3 + 4) << "the festival brings one more";
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(AlbumPlay, LaysAChestsCardsInTheirPlacesThoughTheWindowChangesItsShape) {
    using namespace Features::Collections;
    const auto shapeWindow = [this](engine::Vector2 size) {
        Game->Running().GetCamera()->SetScreenSize(size);
    };
    GoToTheTable();
    shapeWindow({450, 1000});
    Play("give Red_chest");
    Play("until Mouth/Card 20");
    Run(0.1);
    shapeWindow({1366, 768});
    Run(1);
    const auto& panel = Get<Ui::IPanelService>().GetPanel(PanelName::ChestGiverPanel)->Holder();
    std::vector<float> places;
    for (const auto* card : panel.GetAllInChildren<CollectionCardViewMonoComponent>())
        places.push_back(panel.Find("Cards")
                             ->GetTransform()
                             .ToLocal()
                             .Point(card->Holder().Parent()->GetTransform().Position())
                             .x);
    std::vector<testing::Matcher<float>> wanted;
    for (const CardPlace& place : CardsFan(3))
        wanted.push_back(testing::FloatNear(place.Position.x, 1));
    EXPECT_THAT(places, testing::UnorderedElementsAreArray(wanted));
}

TEST_F(AlbumPlay, ShowsEachChestsCardsToWhoHasHurriedTheWindowBefore) {
    GoToTheTable();
    Play("give Chest Money=500 Red_chest Red_chest");
    Play("until RewardsPanel 5");
    Run(1.2);
    Play("tap RewardsPanel");
    auto& loop = Game->Running().Loop();
    const auto areCardsShown = [this] {
        const auto chests = Get<Ui::IPanelService>().GetPanel(PanelName::ChestGiverPanel);
        return chests &&
               chests->Holder().GetInChildren<Features::Collections::CollectionCardViewMonoComponent>();
    };
    ASSERT_TRUE(loop.RunUntil(areCardsShown, 20));
    double begin = loop.RealTime();
    ASSERT_TRUE(loop.RunUntil([&] { return !areCardsShown(); }, 20));
    EXPECT_GT(loop.RealTime() - begin, 1);
    ASSERT_TRUE(loop.RunUntil(areCardsShown, 20));
    for (begin = loop.RealTime(); areCardsShown(); Run(0.1))
        Play("again");
    EXPECT_GT(loop.RealTime() - begin, 0.5) << "for who taps on and on";
}

TEST_F(AlbumPlay, GivesAllChestsWhenTheirPanelIsLost) {
    GoToTheTable();
    Play("give Red_chest Red_chest Red_chest");
    Play("until ChestGiverPanel 20");
    Run(1);
    Get<Ui::IPanelService>().HidePanelForce(PanelName::ChestGiverPanel);
    Run(1);
    FinishGiveout();
    EXPECT_EQ(CountCards(), 9);
    OpenAlbum();
}

// All that can be seen of an object, and where it can be tapped.
std::string LookOf(const engine::SceneObject& object) {
    if (!object.IsActiveItself())
        return {};
    std::string look = object.Name() + ":";
    if (auto* image = object.Get<engine::Image>(); image && image->IsRunning())
        look += fmt::format(" {} {} {}", image->GetSprite() ? image->GetSprite()->Address : "",
                            engine::ToJsonText(image->GetColor()), image->GetMaterial().EffectAmount);
    if (const auto* text = object.Get<engine::Text>())
        look += fmt::format(" {} {} {}", text->GetText(), engine::ToJsonText(text->GetColor()),
                            engine::ToJsonText(text->Style()));
    if (const auto* button = object.Get<engine::Button>())
        look += button->CanBeTapped() ? " can be tapped" : "";
    look += "\n";
    for (const auto& child : object.Children())
        look += LookOf(*child);
    return look;
}

TEST_F(AlbumPlay, ShowsASpareCardInAUsedRowAsInAFreshOne) {
    using namespace Features::Collections;
    GoToTheTable();
    auto& root = Get<Ui::IPanelService>().GetPanel(PanelName::BlackjackGamePanel)->Holder();
    auto& selection = Get<Features::GlobalEvents::IGlobalEventsGameContentService>()
                          .GetEntity<ICollectableGameContentEntity>()
                          ->Container()
                          .Get<CardSelectorRuntimeDataService>();
    selection.Initialize(9);
    const auto row = [&root]() -> SelectorCardViewMonoComponent& {
        return engine::TemplateHandle("collections/SelectorCard")
            .Instantiate<SelectorCardViewMonoComponent>(root);
    };
    std::vector<CollectableCardModel> cards{
        {.IndexCard = 0, .IndexSet = 0, .CountStars = 1, .CountDuplicates = 1},
        {.IndexCard = 3, .IndexSet = 1, .CountStars = 3, .CountDuplicates = 2, .SelectedDuplicates = 2},
        {.IndexCard = 4, .IndexSet = 0, .CountStars = 5, .IsGolden = true, .CountDuplicates = 3},
        {.IndexCard = 4,
         .IndexSet = 2,
         .CountStars = 5,
         .IsGolden = true,
         .CountDuplicates = 3,
         .SelectedDuplicates = 1}};
    for (CollectableCardModel& card : cards) {
        auto& fresh = row();
        fresh.Initialize(card, selection);
        const std::string look = LookOf(fresh.Holder());
        EXPECT_THAT(look, HasSubstr("can be tapped"));
        for (CollectableCardModel& earlier : cards) {
            auto& used = row();
            used.Initialize(earlier, selection);
            used.Initialize(card, selection);
            EXPECT_EQ(LookOf(used.Holder()), look);
        }
    }
}

TEST_F(AlbumPlay, EndsWithItsRunWhateverIsOpen) {
    GoToTheTable();
    OpenAlbum();
    Play("tap SetTile#3");
    Run(1);
    Play("tap AlbumPlaceHolder#2");
    Run(1);
    EXPECT_THAT(Play("tree CollectablePanel"), HasSubstr("LargePlaceHolder"));
    Play("event end Collectable");
    Run(3);
    EXPECT_FALSE(IsOpen(PanelName::CollectablePanel));
    EXPECT_THAT(Play("tree BlackjackGamePanel"), Not(HasSubstr("CollectableButton")));
    Play("give Red_chest");
    Run(1);
    FinishGiveout();
    EXPECT_EQ(CountCards(), 0);
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(AlbumPlay, CelebratesEachCompleteSetAtTheTable) {
    GoToTheTable();
    OpenAlbum();
    Play("tap CollectablePanel/CloseButton");
    Run(1);
    CollectableStorageData album = Saved();
    for (const int set : {2, 7})
        for (CollectableCardModel& card : album.CollectableSaveData.CardsModels[set])
            card.IsOpened = true;
    Play("server set Event Collectable " + engine::ToJsonText(album));
    Server.Line().Server.SetTable("Collectable.CollectionsRewards",
                                  "CollectableID,CollectionIndex,RewardType,AmountReward\n"
                                  "Album,2,Money,100000\nAlbum,7,Money,300000\n");
    const auto coins = Get<Rewards::Wallet>().Money.Balance.Value();
    Game->Restart(true);
    for (const char* set : {"Desert Bazaar", "Sunny Savanna"}) {
        Play("until CollectableCompleteSetPanel 60");
        Run(1.5);
        EXPECT_EQ(Play("text CollectableCompleteSetPanel/Name"), set);
        Play("tap CollectButton");
        Run(0.5);
        FinishGiveout();
    }
    Run(2);
    EXPECT_FALSE(IsOpen(PanelName::CollectableCompleteSetPanel));
    EXPECT_EQ(Get<Rewards::Wallet>().Money.Balance.Value(), coins + 100'000 + 300'000);
}

TEST_F(AlbumPlay, SaysWhichAlbumIsTheLast) {
    GoToTheTable();
    OpenAlbum();
    Play("tap CollectablePanel/CloseButton");
    Run(1);
    CollectableStorageData album = Saved();
    for (auto& [set, cards] : album.CollectableSaveData.CardsModels) {
        album.CollectableSaveData.CompleteSetsRewards[set] = true;
        for (CollectableCardModel& card : cards)
            card.IsOpened = true;
    }
    for (const bool isLast : {false, true}) {
        album.CollectableSaveData.IsNewGame = isLast;
        Play("server set Event Collectable " + engine::ToJsonText(album));
        Game->Restart(true);
        Play("until CollectableCompleteBookPanel 60");
        Run(1.5);
        const std::string panel = Play("tree CollectableCompleteBookPanel");
        EXPECT_EQ(panel.contains("A new one begins"), !isLast);
        EXPECT_EQ(panel.contains("the last one"), isLast);
        Play("tap CollectButton");
        Run(0.5);
        FinishGiveout();
        Run(2);
        OpenAlbum();
        EXPECT_EQ(Play("text Book/Progress/Label"), isLast ? "Complete!" : "0/108");
    }
}

TEST_F(AlbumPlay, CelebratesASetThatAChestCompletesAsSoonAsTheTableIsQuiet) {
    GoToTheTable();
    auto& album = Get<Features::GlobalEvents::IGlobalEventsGameContentService>()
                      .GetEntity<Features::Collections::ICollectableGameContentEntity>()
                      ->Container()
                      .Get<Features::Collections::CollectableRuntimeDataService>();
    for (CollectableCardModel* card : album.CardsOf(3))
        card->IsOpened = true;
    OpenAlbum(); // over which the chest is opened
    Play("give Red_chest");
    Run(1);
    FinishGiveout();
    Run(5);
    EXPECT_FALSE(IsOpen(PanelName::CollectableCompleteSetPanel));
    Play("tap CollectablePanel/CloseButton");
    Play("until CollectableCompleteSetPanel 3");
    Run(1.5);
    Play("tap CollectButton");
    Run(0.5);
    FinishGiveout();
    Run(10);
    EXPECT_FALSE(IsOpen(PanelName::CollectableCompleteSetPanel)) << "it was celebrated already";
    Play("tap DeckView");
}

TEST_F(AlbumPlay, CelebratesNoSetForAPlayerWhoIsJustLeavingTheTable) {
    GoToTheTable();
    auto& album = Get<Features::GlobalEvents::IGlobalEventsGameContentService>()
                      .GetEntity<Features::Collections::ICollectableGameContentEntity>()
                      ->Container()
                      .Get<Features::Collections::CollectableRuntimeDataService>();
    Play("tap BuildButton");
    for (CollectableCardModel* card : album.CardsOf(3))
        card->IsOpened = true;
    album.UpdateCounters().Raise();
    Run(5);
    EXPECT_FALSE(IsOpen(PanelName::CollectableCompleteSetPanel));
    Play("tap HomeButton");
    Play("until CollectableCompleteSetPanel 5");
}

TEST_F(AlbumPlay, TellsWhatAChestHoldsWhileItsPanelIsThere) {
    Server.Line().Server.SetTable("Chest.Chest_Values", "Name_chest,Type_probabilities,Values\n"
                                                        "Red_chest,Money,\"16000, 21000, 29000, 50000\"\n"
                                                        "Red_chest,Energy,\"16, 20, 26, 40\"\n");
    Play("table CoefficientBalance.Chest 1,3,2"); // his kingdom's growth
    Play("table CoefficientBalance.Chest 2,10,2");
    GoToTheTable();
    for (const auto& [kingdom, coins] : {std::pair(0, "48K-150K"), std::pair(2, "160K-500K")}) {
        OpenAlbum();
        auto& panel = Get<Ui::IPanelService>().GetPanel(PanelName::CollectablePanel)->Holder();
        auto chest = std::make_shared<Rewards::ChestReward>();
        chest->ChestType = Rewards::MainRewardType::Red_chest;
        chest->Kingdom = kingdom;
        engine::TemplateHandle("rewards/views/Chest")
            .Instantiate<Rewards::RewardViewMonoComponent>(panel)
            .Initialize(chest);
        Play("press Chest/Icon");
        Play("release");
        Run(0.5);
        EXPECT_THAT(Play("tree Hint"),
                    testing::AllOf(HasSubstr("32-80"), HasSubstr(coins), HasSubstr("\"3\"")));
        Get<Ui::IPanelService>().HidePanelForce(PanelName::CollectablePanel); // which takes the hint along
        Run(1);
    }
    EXPECT_THAT(Log.Errors, IsEmpty());
}
