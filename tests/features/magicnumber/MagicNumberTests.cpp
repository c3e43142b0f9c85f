#include "boot/GameModeStateMachine.hpp"
#include "features/blackjack/bets/INextDeckStorage.hpp"
#include "features/blackjack/rewards/HandPayment.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/magicnumber/MagicNumberGameContentEntity.hpp"
#include "features/magicnumber/MagicNumberRewardClaimService.hpp"
#include "features/progression/IQuestService.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "support/WholeGame.hpp"

using namespace Features;
using namespace Features::MagicNumber;
using Boot::GlobalState;
using testing::HasSubstr;
using testing::IsEmpty;

namespace {

class MagicNumberTests : public WholeGame {
protected:
    MagicNumberTests() {
        Play("tutorial off");
        Play("clock 2030-05-07 12:00:00");
        Play("table MagicNumberEvent.MagicNumberRules Usual,20,4");
        Server.Line().Server.SetTable("BlackJack.CardsCombinationsMoney", "CardLevel,Score,Money\n1,20,0");
        Play("table MagicNumberEvent.MagicNumberRewards /dev/null");
        Play("table MagicNumberEvent.MagicNumberRewards Usual,Money,1000");
        Play(
            "table EventsCalendar.MainVersion MagicNumber,Magic_20,2030-05-07 00:00:00,2030-05-08 23:59:59,");
    }
    std::string Saved() { return Server.Line().Server.StoredObject("Event", "MagicNumber").value_or(""); }
    // As if the last hand had ended on this total. Nothing but the event pays.
    void EndHandOn(int total, double seconds = 4) {
        auto& table = *Get<Boot::IGameModesService>().BlackJack();
        if (total > 0) {
            table.Resolve<BlackJack::HandPayment>()->Pay({{.CardValue = {total, 0}}});
            Run(0.1);
            Get<Progression::IQuestService>().HandleProgressQuest(Progression::QuestType::BlackJackCard, 1);
        }
        auto& queue = *table.ResolveWithId<BlackJack::IBlackJackCustomRewardsScenarioService>(
            BlackJack::IBlackJackCustomRewardsScenarioService::PostRewardsScenario);
        _play = queue.ApplyScenarios({});
        Run(seconds);
    }
    // The next hand is a twenty that opens a raid; this ends as the player is back at the table.
    void PlayRaid() {
        Play("jacks");
        Play("tap DeckView");
        ASSERT_TRUE(RunTo(GlobalState::LoadBiomeAttack));
        Run(3);
        Play("tap Target");
        Run(8);
        Play("tap Next");
        ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    }
    engine::Ref<MagicNumberGameContentEntity> Event() {
        return Get<GlobalEvents::IGlobalEventsGameContentService>().GetEntity<MagicNumberGameContentEntity>();
    }

private:
    engine::Task<> _play;
};

TEST_F(MagicNumberTests, CountsHandsOnItsNumberOnceAndPaysWhenTheBarIsFull) {
    GoToTheTable();
    ASSERT_TRUE(Event());
    const std::int64_t coins = Coins();
    EndHandOn(19);
    EXPECT_THAT(Saved(), HasSubstr(R"("CurrentCountPoints":0)"));
    EndHandOn(20);
    EndHandOn(0);
    EXPECT_THAT(Saved(), HasSubstr(R"("CurrentCountPoints":1)"));
    Play("server wallet energy 200");
    Game->Restart(false);
    GoToTheTable();
    EXPECT_THAT(Saved(), HasSubstr(R"("CurrentCountPoints":1)"));

    auto& bets = Get<BlackJack::INextDeckStorage>();
    while (bets.GetMultiplierData().RewardMultiplier < 5)
        bets.IncrementNextDeck();
    EndHandOn(20, 20);
    EXPECT_EQ(Coins(), coins + 1000);
    EXPECT_FALSE(Event());
    EXPECT_FALSE(Get<Ui::IPanelService>().IsOpen(Global::PanelName::MagicNumberEventPanel));
    Game->Restart(false);
    GoToTheTable();
    EXPECT_FALSE(Event()) << "it was paid already";
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(MagicNumberTests, PaysOnceWhateverMomentTheGameIsKilledAt) {
    Play("table MagicNumberEvent.MagicNumberRules Usual,20,1");
    GoToTheTable();
    const std::int64_t coins = Coins();
    for (int moment = 0; moment < 10; ++moment) {
        if (Event())
            EndHandOn(20, 0.02 + 1.3 * moment);
        Game->Restart(true);
        GoToTheTable();
    }
    Run(20); // what was claimed is shown at the table
    EXPECT_EQ(Coins(), coins + 1000);
}

TEST_F(MagicNumberTests, PromisesMoreAsSoonAsThePlayerIsInTheNextKingdom) {
    Play("table CoefficientBalance.Game 2,3,1");
    GoToTheTable();
    Get<Kingdom::IBiomeService>().SetupNewBiome();
    Run(1);
    const auto& prize = Event()->Container().Get<MagicNumberRewardClaimService>().BundleReward();
    EXPECT_EQ(prize.front()->Value(), 3000);
}

TEST_F(MagicNumberTests, LetsTheDeckRememberATapWhileItsNumbersFly) {
    GoToTheTable();
    const auto& energy = Get<Rewards::Wallet>().Energy.Balance;
    const std::vector<std::pair<std::string, std::string>> cases{{"", ""},
                                                                 {"panel SettingsPanel", "tap CloseButton"},
                                                                 {"give Money=5", ""},
                                                                 {"tap MenuButton", "tap MenuPanel/Shade"},
                                                                 {"tap BetButton", ""}};
    for (const auto& [meanwhile, afterwards] : cases) {
        PlayRaid();
        Play("gone LoadingScreen");
        const std::int64_t before = energy.Value();
        Play("tap DeckView");
        Run(0.5);
        Play(meanwhile);
        EXPECT_EQ(energy.Value(), before) << "the numbers still fly";
        Run(3);
        Play(afterwards);
        EXPECT_TRUE(RunUntilPaid());
        Run(4);
        EXPECT_EQ(energy.Value(), before - (meanwhile.empty() ? 1 : 0)) << meanwhile;
    }
}

TEST_F(MagicNumberTests, ShowsItsNumberAboveWhatARaidHasWon) {
    GoToTheTable();
    PlayRaid();
    Play("until FlyingNumbers/Main 20");
    Driving::Driver screen(*Game);
    const auto heightOf = [&screen](const char* name) {
        return screen.Find(name).GetTransform().Position().y;
    };
    for (int moment = 0; moment < 5; ++moment, Run(0.1))
        EXPECT_GT(heightOf("FlyingNumbers/Main"), heightOf("Message/Body") + 1.4f) << moment;
}

TEST_F(MagicNumberTests, CountsTheHandInWhichItsTimeEnds) {
    Play("table MagicNumberEvent.MagicNumberRules Usual,20,1");
    Play("clock 2030-05-08 23:50:00");
    GoToTheTable();
    Play("jacks");
    Play("tap DeckView");
    ASSERT_TRUE(RunTo(GlobalState::LoadBiomeAttack));
    Play("clock 2030-05-09 00:00:01");
    Run(3);
    Play("tap Target");
    Run(8);
    Play("tap Next");
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Run(20);
    EXPECT_TRUE(HasPaidFor("Magic Number Complete"));
}

class KilledInTheRaid : public MagicNumberTests, public testing::WithParamInterface<const char*> {};

// Two jacks are twenty, and open an attack: the bar is full before the table could show it.
TEST_P(KilledInTheRaid, HasThePointsOfTheHandAtTheNextStart) {
    Play("table MagicNumberEvent.MagicNumberRules Usual,20,1");
    GoToTheTable();
    Play("jacks");
    Play("tap DeckView");
    ASSERT_TRUE(RunTo(GlobalState::LoadBiomeAttack));
    Play(std::string("clock ") + GetParam());
    Game->Restart(true);
    GoToTheTable();
    Run(20);
    EXPECT_TRUE(HasPaidFor("Magic Number Complete"));
}
INSTANTIATE_TEST_SUITE_P(SoonOrAfterItsEnd, KilledInTheRaid,
                         testing::Values("2030-05-07 13:00:00", "2030-05-15 12:00:00"));

TEST_F(MagicNumberTests, MayPayTheSamePointsTwice) {
    Server.Line().Server.SetTable("MagicNumberEvent.MagicNumberRewards",
                                  "BundleRewardType,RewardType,Amount\nUsual,HunterLeaguePoint,3\n"
                                  "Usual,HunterLeaguePoint,4\nUsual,Money,600\nUsual,Money,400\n");
    Play("table MagicNumberEvent.MagicNumberRules Usual,20,1");
    GoToTheTable();
    ASSERT_TRUE(Event());
    const std::int64_t coins = Coins();
    EndHandOn(20, 20);
    EXPECT_EQ(Coins(), coins + 1000);
}

TEST_F(MagicNumberTests, BeginsAnewWithTheNextRun) {
    GoToTheTable();
    EndHandOn(20);
    Play("table EventsCalendar.MainVersion MagicNumber,Magic_20,2030-05-14 00:00:00,2030-05-15 23:59:59,");
    Play("clock 2030-05-14 12:00:00");
    Game->Restart(false);
    GoToTheTable();
    EXPECT_THAT(Saved(), HasSubstr(R"("CurrentCountPoints":0)"));
    EXPECT_THAT(Saved(), HasSubstr("2030-05-14"));
}

}
