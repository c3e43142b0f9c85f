#include "features/progression/IKingdomAdvancementDataService.hpp"
#include "features/progression/IKingdomAdvancementService.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "support/WholeGame.hpp"

#include <fmt/format.h>

using namespace Features::Progression;
using Boot::GlobalState;
using Global::PanelName;
using testing::HasSubstr;
using testing::IsEmpty;
using testing::Not;

namespace {

// One crown more reaches two cards at once; each pays coins.
class Advancement : public WholeGame {
protected:
    Advancement() {
        Play("tutorial off");
        auto& server = Server.Line().Server;
        server.SetTable(
            "KingdomAdvancement.Progress",
            "Card_type,Upgrade_number,Goal,Reward_type,Count_reward\n"
            "WinCombo,1,0,None,0\nWinCombo,2,2,Money,100\nWinCombo,3,9,Money,100000\n"
            "Energy_capacity,1,0,None,0\nShield_capacity,1,0,None,0\nShield_capacity,2,2,Money,1000\n"
            "Attack,1,0,None,0\nBet,1,0,None,0\nAuto_play,1,0,None,0\nDaily_tasks,1,9,None,0");
        server.SetTable("BlackJack.CardsCombinationsMoney",
                        "CardLevel,Score,Money\n1,16,200\n2,16,260\n3,16,340\n");
    }
    void EarnCrown() { Get<Rewards::Wallet>().Crown.Add(1, {"Test"}); }
    SharedCard Card(KingdomAdvancementCardType type, int level) {
        return Get<IKingdomAdvancementDataService>().KingdomAdvancementCards(type).at(std::size_t(level - 1));
    }
    bool IsOpen(PanelName panel) { return Get<Ui::IPanelService>().IsOpen(panel); }
};

TEST_F(Advancement, PaysAndShowsEachCardThatIsReached) {
    GoToTheTable();
    const std::int64_t before = Coins();
    EarnCrown();
    Run(0.5);
    EXPECT_EQ(Coins(), before);
    constexpr auto reveal = PanelName::KingdomAdvancementCardRewardPanel;
    using enum KingdomAdvancementCardType;
    for (const auto& [type, coins, value] :
         {std::tuple(WinCombo, 100, "X1.3"), std::tuple(Shield_capacity, 1100, "x4")}) {
        const auto visit = Get<IKingdomAdvancementService>().CardReceived(*Card(type, 2));
        Run(0.5);
        EXPECT_EQ(Coins(), before + coins - (type == WinCombo ? 100 : 1000)) << "they wait for the tap";
        EXPECT_TRUE(IsOpen(reveal));
        Play("until Exit/CloseButton 10");
        Run(0.6);
        EXPECT_THAT(Play("tree KingdomAdvancementCardRewardPanel"), HasSubstr(value));
        Play("tap Exit/CloseButton");
        Run(4);
        EXPECT_TRUE(visit.IsFinished());
        EXPECT_EQ(Coins(), before + coins);
        EXPECT_FALSE(IsOpen(reveal));
    }
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(Advancement, CollectsOnTheFirstTapOfAFastPlayer) {
    GoToTheTable();
    EarnCrown();
    const auto visit =
        Get<IKingdomAdvancementService>().CardReceived(*Card(KingdomAdvancementCardType::WinCombo, 2));
    Play("until Exit/CloseButton 10");
    Play("tap Exit/CloseButton");
    Run(4);
    EXPECT_TRUE(visit.IsFinished());
}

TEST_F(Advancement, ShowsOnTheNextVisitWhatThePlayerHasNotSeen) {
    GoToTheTable();
    EarnCrown();
    Run(0.5);
    EXPECT_EQ(Get<IKingdomAdvancementService>().UnseenCards().size(), 2u);
    Get<Boot::IGameStateMachine>().EnterState(GlobalState::LoadBuildMetaState);
    for (int card = 0; card < 2; ++card) {
        Play("until Exit/CloseButton 20");
        Run(0.6);
        Play("tap Exit/CloseButton");
        Run(3);
    }
    EXPECT_THAT(Get<IKingdomAdvancementService>().UnseenCards(), IsEmpty());
    EXPECT_FALSE(IsOpen(PanelName::KingdomAdvancementCardRewardPanel));
    Play("tap HomeButton");
    EXPECT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(Advancement, PaysEachBonusOnceWheneverTheGameIsKilled) {
    std::string cards =
        "Card_type,Upgrade_number,Goal,Reward_type,Count_reward\nEnergy_capacity,1,0,None,0\n"
        "Shield_capacity,1,0,None,0\nBet,1,0,None,0\nAuto_play,1,0,None,0\nWinCombo,1,0,None,0";
    for (int level = 2; level <= 10; ++level)
        cards += fmt::format("\nWinCombo,{0},{0},Money,100", level);
    Server.Line().Server.SetTable("KingdomAdvancement.Progress", cards);
    GoToTheTable();
    const std::int64_t before = Coins();
    for (int frames = 0; frames < 9; ++frames) {
        EarnCrown();
        Run(frames / 60.0);
        Game->Restart(true);
        GoToTheTable();
        EXPECT_TRUE(RunUntilPaid());
        EXPECT_EQ(Coins(), before + 100 * (Get<Rewards::Wallet>().Crown.Balance.Value() - 1)) << frames;
    }
    EXPECT_GT(Coins(), before);
}

TEST_F(Advancement, PaysForWhatATableBringsWithinReach) {
    GoToTheTable();
    const std::int64_t before = Coins();
    std::string cards = Server.Line().Server.TableText("KingdomAdvancement.Progress");
    cards = std::regex_replace(cards, std::regex("WinCombo,2,2,"), "WinCombo,2,1,"); // he has one crown
    Server.Line().Server.SetTable("KingdomAdvancement.Progress", cards + "\nAttack,2,1,Money,20");
    for (int start = 0; start < 3; ++start) {
        Game->Restart(start > 0);
        GoToTheTable();
        EXPECT_TRUE(RunUntilPaid());
        EXPECT_EQ(Coins(), before + 100 + 20);
    }
    EXPECT_EQ(Get<IKingdomAdvancementDataService>().ClaimedLevel(KingdomAdvancementCardType::Attack), 2);
}

TEST_F(Advancement, ShowsWhatWasReachedThoughItsCrownsAreLost) {
    GoToTheTable();
    EarnCrown();
    Run(0.5);
    Get<Rewards::Wallet>().Crown.Sub(1, {"Test"}); // as when a building breaks
    Run(0.5);
    Play("panel KingdomAdvancementPanel");
    Run(1);
    const std::string panel = Play("tree KingdomAdvancementPanel");
    EXPECT_THAT(panel, HasSubstr("\"/9\""));
    EXPECT_THAT(panel, HasSubstr("X1.3"));
    EXPECT_THAT(panel, HasSubstr("\"x3\"")) << "which is all that he can hold now";
}

TEST_F(Advancement, IsFullAndCompleteOnceTheLastCardIsReached) {
    const auto shareOfBar = [this] {
        const auto& crowns = Get<Ui::IPanelService>().GetPanel(PanelName::CommonPanel)->Holder();
        return crowns.Find("Crowns/Fill")->Rect()->Size().x / crowns.Find("Crowns")->Rect()->Size().x;
    };
    GoToTheTable();
    for (const int crowns : {8, 9}) {
        Play("server wallet crown " + std::to_string(crowns));
        Game->Restart(false);
        GoToTheTable();
        EXPECT_NEAR(shareOfBar(), crowns == 9 ? 0.76f : 0.65f, 0.02f);
    }
    Play("panel KingdomAdvancementPanel");
    Run(1);
    EXPECT_EQ(Play("text KingdomAdvancementPanel/Window/Progress/Bar/Label"), "Complete!");
    EXPECT_THAT(Play("tree KingdomAdvancementPanel/Window/Progress"), Not(HasSubstr("/9")));
}

TEST_F(Advancement, OpensFromTheCrownsAndExplainsItselfOnce) {
    GoToTheTable();
    Play("tap Crowns");
    Run(1);
    EXPECT_TRUE(IsOpen(PanelName::KingdomAdvancementTutorialPanel));
    Play("tap KingdomAdvancementTutorialPanel/Window/CloseButton");
    Run(1);
    const std::string panel = Play("tree KingdomAdvancementPanel");
    EXPECT_THAT(panel, HasSubstr("Daily rewards"));
    EXPECT_THAT(panel, HasSubstr("\"/2\""));
    Play("tap AdvancementCard");
    Run(1);
    EXPECT_TRUE(IsOpen(PanelName::KingdomAdvancementCardInfoPanel));
    Game->Restart(false);
    GoToTheTable();
    Play("tap Crowns");
    Run(1);
    EXPECT_TRUE(IsOpen(PanelName::KingdomAdvancementPanel));
    EXPECT_FALSE(IsOpen(PanelName::KingdomAdvancementTutorialPanel));
    EXPECT_THAT(Log.Errors, IsEmpty());
}

}
