#include "boot/IGameModesService.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/plinko/PlinkoGameContentEntity.hpp"
#include "features/plinko/driving/PlinkoDrops.hpp"
#include "features/plinko/rules/PlinkoRound.hpp"
#include "features/plinko/states/PlinkoStateMachine.hpp"
#include "presentation/flights/FlyingElementsMonoComponent.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "support/WholeGame.hpp"

using namespace Features;
using namespace Features::Plinko;
using Boot::GlobalState;
using testing::IsEmpty;

namespace {

class PlinkoTests : public WholeGame {
protected:
    PlinkoTests() {
        Play("tutorial off");
        Play("clock 2030-05-04 12:00:00");
        Play("table EventsCalendar.MainVersion Plinko,Plinko_Weekend,2030-05-04 00:00:00,2030-05-05 "
             "23:59:59,");
        SetTable("Plinko.BoostRewardType", "PlinkoType,BoostRewardType,RewardsAmount\n"
                                           "Usual,Money,100\nUsual,Energy,5\nUsual,Money,100");
        SetTable("Plinko.BoostType", "PlinkoType,BoostType,CountActivation,TicketsAmount,BonusTickets\n"
                                     "Usual,Elevator,8,5,10\nUsual,R_Boost,6,3,5\nUsual,L_Boost,6,3,5");
        SetTable("Plinko.PlinkoTickets", "AmountTickets\n20\n10\n50\n10\n20");
    }
    void SetTable(const std::string& name, const std::string& rows) {
        Server.Line().Server.SetTable(name, rows);
    }
    void SetTwoPrizesInEachStage() {
        SetTable("Plinko.PlinkoProgressRewards",
                 "PlinkoType,PlinkoBalanceType,PlinkoID,RequiredScore,RewardType,RewardAmount\n"
                 "Usual,Start,Plinko_Weekend,15,Money,1000\n"
                 "Usual,Start,Plinko_Weekend,30,Money,2000\n"
                 "Usual,NG1,Plinko_Weekend,15,Money,4000\n"
                 "Usual,NG1,Plinko_Weekend,30,Money,8000\n");
    }
    void SeeRewards() {
        ASSERT_TRUE(RunUntilPaid());
        Play("gone RewardsPanel 60");
        Run(0.5); // while its shade fades
    }
    // Where everything that waited for the player has been given out.
    void GoToTheTable() {
        WholeGame::GoToTheTable();
        SeeRewards();
    }
    void GoToTheBoard() {
        GoToTheTable();
        Play("until PlinkoButton 30");
        Play("tap PlinkoButton");
        ASSERT_TRUE(RunTo(GlobalState::LoadPlinkoState));
        Run(3);
    }
    engine::Ref<PlinkoGameContentEntity> Event() {
        return Get<GlobalEvents::IGlobalEventsGameContentService>().GetEntity<PlinkoGameContentEntity>();
    }
    PlinkoSaveData& Record() { return Event()->Container().Get<PlinkoDataService>().SaveData(); }
    PlinkoRound& Round() { return *Get<Boot::IGameModesService>().Plinko()->Resolve<PlinkoRound>(); }
    bool RunUntilLanded() {
        return Game->Running().Loop().RunUntil([this] { return !Record().Drop.Balls; }, 30);
    }
    std::int64_t Balls() { return Get<Rewards::Wallet>().EventAccount()->Balance.Value(); }
    std::string Saved() { return Server.Line().Server.StoredObject("Event", "Plinko").value_or(""); }
};

TEST_F(PlinkoTests, LeadsFromTheButtonOnTheTableToTheSecondStage) {
    SetTable("Plinko.PlinkoProgressRewards",
             "PlinkoType,PlinkoBalanceType,PlinkoID,RequiredScore,RewardType,RewardAmount\n"
             "Usual,Start,Plinko_Weekend,5,Money,1000\n"
             "Usual,Start,Plinko_Weekend,10,Money,2000\n"
             "Usual,NG1,Plinko_Weekend,1,Money,4000\n"
             "Usual,NG1,Plinko_Weekend,100000,Money,8000\n");
    GoToTheBoard();
    const std::int64_t coins = Coins();
    Play("tap Target#2");
    ASSERT_TRUE(RunUntilLanded());
    EXPECT_EQ(Balls(), 9);
    const auto flies = [this] {
        return Get<engine::World>().Root().GetInChildren<Presentation::FlyingElementsMonoComponent>() !=
               nullptr;
    };
    EXPECT_FALSE(Game->Running().Loop().RunUntil(flies, 15)) << "the board has no counter for coins";
    EXPECT_EQ(Record().IndexBalance, 1);
    EXPECT_EQ(PlinkoLadder::CountCompleted(Record()), 1) << "the tickets that were left";
    Play("tap ExitButton");
    GoToTheTable();
    EXPECT_EQ((Coins() - coins) / 1000, 7);
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(PlinkoTests, EndsWhileASlowServerStillSetsItUp) {
    GoToTheTable();
    Server.Line().DelaySeconds = 0.5;
    for (int second = 45; second < 59; ++second) {
        Server.Line().Server.StoreObject("Event", "Plinko", "{}");
        Play(fmt::format("clock 2030-05-05 23:59:{}", second));
        Game->Restart(true);
        Run(20);
        EXPECT_FALSE(Event()) << second;
    }
    EXPECT_EQ(Mode(), GlobalState::LoadBlackJackState);
}

TEST_F(PlinkoTests, GivesEachBumperARewardAgainWhenItsRecordHasLostIt) {
    using Rewards = std::vector<BoostReward>;
    GoToTheBoard();
    for (const auto& damage : std::vector<std::function<void(Rewards&)>>{
             [](Rewards& rewards) { rewards.at(0).Reward = nullptr; },
             [](Rewards& rewards) { rewards.at(1).IsActive = false; },
             [](Rewards& rewards) { rewards.at(1).IndexBoost = 7; },
             [](Rewards& rewards) { rewards.resize(1); },
         }) {
        damage(Record().BoostAllRewards);
        Event()->Container().Get<PlinkoDataService>().Save();
        Run(1);
        Game->Restart(true);
        GoToTheBoard();
        const auto& board = *Get<Boot::IGameModesService>().Plinko();
        for (const int bumper : {0, 1})
            EXPECT_GT(board.Resolve<BoostRewardGiver>()->GetBoostReward(bumper).Reward->Value(), 0);
    }
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(PlinkoTests, OpensItsBoardWhenTheRecordNamesAStageThatNobodyKnows) {
    GoToTheTable();
    Record().IndexBalance = 9999;
    Event()->Container().Get<PlinkoDataService>().Save();
    Run(1);
    Game->Restart(true);
    GoToTheBoard();
    EXPECT_FALSE(Record().ProgressRewards.empty());
}

TEST_F(PlinkoTests, OpensItsBoardWithoutAFirstStageAndWithPrizesThatNobodyKnows) {
    SetTable("Plinko.PlinkoProgressRewards",
             "PlinkoType,PlinkoBalanceType,PlinkoID,RequiredScore,RewardType,RewardAmount\n"
             "Usual,NG1,Plinko_Weekend,1,Monney,1000\nUsual,NG1,Plinko_Weekend,100000,Enrgy,10\n");
    SetTable("Plinko.BoostRewardType", "PlinkoType,Misspelt,RewardsAmount\nUsual,Money,5\n");
    GoToTheBoard();
    Play("tap Target#1");
    ASSERT_TRUE(RunUntilLanded());
    EXPECT_EQ(PlinkoLadder::CountCompleted(Record()), 1);
    EXPECT_THAT(Log.Errors, Contains(testing::HasSubstr("The prize for 1 tickets has no reward")));
    EXPECT_THAT(Log.Errors, Contains(testing::HasSubstr("has no first stage")));
}

TEST_F(PlinkoTests, LetsTheNextBallFallWhilePrizesAreShown) {
    SetTable("Plinko.PlinkoProgressRewards",
             "PlinkoType,PlinkoBalanceType,PlinkoID,RequiredScore,RewardType,RewardAmount\n"
             "Usual,Start,Plinko_Weekend,1,Money,1000\nUsual,Start,Plinko_Weekend,2,Money,2000\n"
             "Usual,Start,Plinko_Weekend,3,Money,3000\nUsual,Start,Plinko_Weekend,100000,Money,4000\n");
    GoToTheBoard();
    Play("tap Target#1");
    ASSERT_TRUE(RunUntilLanded());
    Run(0.1);
    Play("tap Target#1");
    Run(0.2);
    EXPECT_EQ(Record().Drop.Balls, 1);
    ASSERT_TRUE(RunUntilLanded());
    Run(8);
    EXPECT_EQ(Game->Running().Loop().TimeScale(), 1);
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(PlinkoTests, DropsTheNextBallForATapThatComesWhileABigWinIsCelebrated) {
    GoToTheTable();
    Play("server wallet plinko_balls 60");
    Game->Restart(false);
    GoToTheBoard();
    const auto isCelebrated = [this] { return !Play("tree").contains("MultiplierButton"); };
    do {
        ASSERT_GT(Balls(), 0);
        Run(0.5);
        Play("tap Target#2");
        ASSERT_TRUE(RunUntilLanded());
        Run(0.1);
    } while (!isCelebrated());
    const std::int64_t before = Balls();
    Play("tap Target#2");
    Run(0.1);
    EXPECT_EQ(Balls(), before);
    Run(1.5);
    EXPECT_EQ(Balls(), before - 1);
}

TEST_F(PlinkoTests, BeginsTheSecondStageAlsoForAPlayerWithoutBalls) {
    SetTable("Plinko.PlinkoProgressRewards",
             "PlinkoType,PlinkoBalanceType,PlinkoID,RequiredScore,RewardType,RewardAmount\n"
             "Usual,Start,Plinko_Weekend,5,Money,1000\n"
             "Usual,NG1,Plinko_Weekend,100000,Money,8000\n");
    GoToTheBoard();
    Record().AmountTickets = 7;
    PlinkoLadder::Claim(Record()); // and closed while that is shown
    Event()->Container().Get<PlinkoDataService>().Save();
    Get<Rewards::Wallet>().EventAccount()->Sub(Balls(), {"Test"});
    Run(1);
    Game->Restart(true);
    GoToTheBoard();
    Run(10);
    EXPECT_EQ(Record().IndexBalance, 1);
    EXPECT_EQ(Record().AmountTickets, 2);
}

TEST_F(PlinkoTests, CostsOneBallForEachDropWhateverMomentTheGameIsKilledAt) {
    SetTable("Plinko.PlinkoProgressRewards",
             "PlinkoType,PlinkoBalanceType,PlinkoID,RequiredScore,RewardType,RewardAmount\n"
             "Usual,Start,Plinko_Weekend,100000,Money,1000\n");
    GoToTheTable();
    Get<Rewards::Wallet>().EventAccount()->Add(20, {"Test"});
    Run(1);
    Play("server delay 0.04");
    for (int moment = 0; moment < 20; ++moment) {
        GoToTheBoard();
        ASSERT_TRUE(RunUntilLanded());
        Run(5);
        Play("tap Target#" + std::to_string(moment % 3 + 1));
        Run(moment < 10 ? 0.017 * moment : 0.6 * (moment - 9)); // while it is paid, then while it falls
        Game->Restart(true);
    }
    GoToTheBoard();
    ASSERT_TRUE(RunUntilLanded());
    Run(10);
    EXPECT_EQ(Record().Drop.Number, 30 - Balls());
    EXPECT_THAT(Record().Drop.Number, testing::AllOf(testing::Ge(17), testing::Le(20)));
    EXPECT_GT(Record().AmountTickets, 0);
}

TEST_F(PlinkoTests, LetsABallThatIsPaidFallAgainForNothing) {
    GoToTheBoard();
    Play("tap Target#2");
    Run(1);
    EXPECT_TRUE(HasPaidFor("plinko ball"));
    ASSERT_GT(Record().Drop.Balls, 0);
    Game->Restart(true);
    GoToTheBoard();
    ASSERT_TRUE(RunUntilLanded());
    EXPECT_FALSE(HasPaidFor("plinko ball"));
    EXPECT_EQ(Record().Drop.Number, 1);
}

TEST_F(PlinkoTests, PaysEachPrizeOfBothStagesOnceWhateverMomentTheGameIsKilledAt) {
    SetTable("Plinko.BoostRewardType",
             "PlinkoType,BoostRewardType,RewardsAmount\nUsual,Energy,1\nUsual,Energy,1");
    SetTwoPrizesInEachStage();
    GoToTheTable();
    const std::int64_t coins = Coins();
    for (int moment = 0; moment < 10; ++moment) {
        GoToTheBoard();
        ASSERT_TRUE(RunUntilLanded()); // the ball that was cut off
        Run(3);
        SeeRewards(); // what the finished stage still owed
        Run(3);       // while the board celebrates it
        if (Balls() > 0 && Mode() == GlobalState::LoadPlinkoState && !Record().Drop.Balls)
            Play("tap Target#2");
        ASSERT_TRUE(RunUntilLanded());
        Run(0.02 + 0.4 * moment);
        Game->Restart(true);
    }
    GoToTheBoard();
    EXPECT_EQ(Record().IndexBalance, 1);
    EXPECT_TRUE(PlinkoLadder::IsComplete(Record()));
    Play("tap ExitButton");
    GoToTheTable();
    EXPECT_EQ(Coins(), coins + 15000);
}

TEST_F(PlinkoTests, GivesTheBagOutOnceWhateverMomentTheGameIsKilledAt) {
    GoToTheTable();
    std::int64_t coins = Coins();
    for (int moment = 0; moment < 8; ++moment) {
        GoToTheBoard();
        Record().BagRewards = {std::make_shared<Rewards::MoneyReward>(700),
                               std::make_shared<Rewards::MoneyReward>(70)};
        Event()->Container().Get<PlinkoDataService>().Save();
        Run(0.5);
        Play("tap ExitButton");
        Run(0.02 + 0.35 * moment);
        Game->Restart(true);
        GoToTheBoard(); // where it still waits when the way to the table had not begun
        Play("tap ExitButton");
        GoToTheTable();
        EXPECT_EQ(Coins(), coins += 770) << "killed at moment " << moment;
    }
}

TEST_F(PlinkoTests, KeepsTwoBagsApartWhateverMomentTheGameIsKilledAt) {
    GoToTheTable();
    std::int64_t coins = Coins();
    for (int moment = 0; moment < 8; ++moment) {
        for (const bool isKilled : {true, false}) {
            GoToTheBoard();
            Record().BagRewards.push_back(std::make_shared<Rewards::MoneyReward>(isKilled ? 700 : 70));
            Event()->Container().Get<PlinkoDataService>().Save();
            Run(0.5);
            Server.Line().DelaySeconds = 0.3; // for each of the saves
            Play("tap ExitButton");
            Run(0.1 + 0.1 * moment);
            Server.Line().DelaySeconds = 0;
            if (isKilled)
                Game->Restart(true);
        }
        GoToTheTable();
        EXPECT_EQ(Coins(), coins += 770) << "killed at moment " << moment;
    }
}

TEST_F(PlinkoTests, GivesTheBagOutOnceAfterTheEndOfTheEvent) {
    const std::vector<std::pair<const char*, std::function<void()>>> ends{
        {"closed on the board until the next day",
         [this] {
             Game->Restart(true);
             Play("clock 2030-05-06 09:00:00");
             Game->Restart(true);
         }},
        {"killed while it was paid",
         [this] {
             Game->Restart(true);
             Play("clock 2030-05-13 09:00:00");
             Game->Restart(true);
             Run(0.4);
             Game->Restart(true);
         }},
        {"at the table as the event ends",
         [this] {
             Game->Restart(false);
             GoToTheTable();
             Play("clock 2030-05-20 00:00:01");
             Run(5);
         }},
    };
    const char* days[]{"04", "11", "18"};
    for (std::size_t week = 0; week < ends.size(); ++week) {
        Play(std::string("table EventsCalendar.MainVersion Plinko,Plinko_Weekend,2030-05-") + days[week] +
             " 00:00:00,2030-05-" +
             (week == 0   ? "05"
              : week == 1 ? "12"
                          : "19") +
             " 23:59:59,");
        Play(std::string("clock 2030-05-") + days[week] + " 12:00:00");
        Game->Restart(false);
        GoToTheBoard();
        const std::int64_t coins = Coins();
        Get<Rewards::Wallet>().EventAccount()->Set(0, {"Test"});
        Record().BagRewards = {std::make_shared<Rewards::MoneyReward>(15'000)};
        Event()->Container().Get<PlinkoDataService>().Save();
        Run(0.5);
        ends[week].second();
        GoToTheTable();
        EXPECT_FALSE(Event());
        EXPECT_EQ(Coins(), coins + 15'000) << ends[week].first;
    }
}

TEST_F(PlinkoTests, PaysWhatItsTicketsReachInBothStagesWhenItEnds) {
    SetTwoPrizesInEachStage();
    GoToTheBoard();
    const std::int64_t coins = Coins();
    Get<Rewards::Wallet>().EventAccount()->Set(0, {"Test"});
    Record().AmountTickets = 50;
    Event()->Container().Get<PlinkoDataService>().Save();
    Run(0.5);
    Game->Restart(true); // right after the ball that brought them
    Play("clock 2030-05-06 09:00:00");
    Game->Restart(true);
    GoToTheTable();
    EXPECT_FALSE(Event());
    EXPECT_EQ(Coins(), coins + 7000);
}

TEST_F(PlinkoTests, KeepsTheBallsThatWereWonBeforeTheFirstVisit) {
    GoToTheTable();
    EXPECT_EQ(Balls(), 10);
    Get<Rewards::Wallet>().EventAccount()->Add(15, {"Test"});
    Run(1);
    Game->Restart(false);
    GoToTheTable();
    EXPECT_EQ(Balls(), 25);
    Play("table EventsCalendar.MainVersion Plinko,Plinko_Weekend,2030-05-11 00:00:00,2030-05-12 23:59:59,");
    Play("clock 2030-05-11 12:00:00");
    Game->Restart(false);
    GoToTheTable();
    EXPECT_EQ(Balls(), 35) << "a new run brings more";
}

TEST_F(PlinkoTests, GivesTheFirstBallsOnceWhateverMomentTheGameIsKilledAt) {
    Game->Restart(true);
    for (int moment = 0; moment < 12; ++moment) {
        Run(0.2 * moment);
        Game->Restart(true);
    }
    GoToTheTable();
    EXPECT_EQ(Balls(), 10);
}

TEST_F(PlinkoTests, GivesABallBackThatCantFallToItsEnd) {
    constexpr int coinsForABall = 250;
    GoToTheBoard();
    const std::int64_t coins = Coins();
    Play("tap Target#2");
    Run(1);
    ASSERT_GT(Record().Drop.Balls, 0);
    Game->Restart(true);
    Play("clock 2030-05-06 09:00:00");
    Game->Restart(true);
    GoToTheTable();
    Run(3);
    Play("tap LostWalletPanel/CollectButton");
    Run(10);
    EXPECT_EQ(Coins(), coins + 10 * coinsForABall);
}

TEST_F(PlinkoTests, TakesTheBallFromTheBoardWhenTheEventEnds) {
    SetTable("Plinko.PlinkoProgressRewards",
             "PlinkoType,PlinkoBalanceType,PlinkoID,RequiredScore,RewardType,RewardAmount\n"
             "Usual,Start,Plinko_Weekend,40,Money,5000\nUsual,Start,Plinko_Weekend,100000,Money,1\n");
    GoToTheBoard();
    const std::int64_t coins = Coins();
    Play("tap Target#1");
    Run(1.5);
    ASSERT_TRUE(Round().IsBallInPlay());
    Record().AmountTickets = 39; // the first prize needs 40
    Round().HitBoost(0);
    Play("event end Plinko");
    GoToTheTable();
    EXPECT_FALSE(Event());
    EXPECT_FALSE(Get<Rewards::Wallet>().EventAccount());
    EXPECT_EQ(Coins(), coins + 5000);
    EXPECT_EQ(Play("server wallet plinko_balls"), "10") << "the ball has come back";
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(PlinkoTests, TellsWhatItsBallsBecomeAsSoonAsTheRunIsOver) {
    constexpr int coinsForABall = 250;
    const std::vector<std::pair<const char*, std::function<void()>>> places{
        {"at the table", [] {}},
        {"on the board with a ball in the air",
         [this] {
             GoToTheBoard();
             Play("tap Target#2");
             Run(0.5);
         }},
        {"on the island",
         [this] {
             Play("mode BuildMeta");
             Run(2);
         }},
    };
    for (std::size_t week = 0; week < places.size(); ++week) {
        SCOPED_TRACE(places[week].first);
        const auto day = [week](int first) { return fmt::format("2030-05-{:02}", first + 7 * week); };
        Play(fmt::format("table EventsCalendar.MainVersion Plinko,Plinko_Weekend,{} 00:00:00,{} 23:59:59,",
                         day(4), day(5)));
        Play("clock " + day(5) + " 23:50:00");
        Game->Restart(false);
        GoToTheTable();
        ASSERT_EQ(Balls(), 10);
        const std::int64_t coins = Coins();
        places[week].second();
        Play("clock " + day(6) + " 00:00:01");
        Run(6);
        if (Mode() != GlobalState::LoadBlackJackState)
            Play("mode BlackJack");
        Play("until LostWalletPanel/CollectButton 30");
        EXPECT_EQ(Play("text Lost/Count"), "10");
        Run(1);
        Play("tap LostWalletPanel/CollectButton");
        GoToTheTable();
        EXPECT_EQ(Coins(), coins + 10 * coinsForABall);
        EXPECT_EQ(Play("server wallet plinko_balls"), "0");
    }
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(PlinkoTests, PaysForItsBallsOnceWhateverMomentTheGameIsKilledAtAsTheRunEnds) {
    GoToTheTable();
    for (int moment = 0; moment < 12; ++moment) {
        SCOPED_TRACE(moment);
        Play("clock 2030-05-05 23:50:00");
        Game->Restart(false);
        GoToTheTable();
        Get<Rewards::Wallet>().EventAccount()->Set(4, {"Test"});
        const std::int64_t coins = Coins();
        Play("clock 2030-05-06 00:00:01");
        Run(0.25 * moment);
        Game->Restart(true);
        WholeGame::GoToTheTable();
        Run(6);
        if (Get<Ui::IPanelService>().IsOpen(Global::PanelName::LostWalletPanel))
            Play("tap LostWalletPanel/CollectButton");
        GoToTheTable();
        EXPECT_EQ(Coins(), coins + 4 * 250);
        EXPECT_EQ(Play("server wallet plinko_balls"), "0");
    }
}

TEST_F(PlinkoTests, LeavesItsBallsToARunThatFollowsAtOnce) {
    SetTable("EventsCalendar.MainVersion",
             "GameContentType,GameContentID,DateStart,DateEnd,Context\n"
             "Plinko,Plinko_Weekend,2030-05-04 00:00:00,2030-05-05 11:59:59,\n"
             "Plinko,Plinko_Weekend,2030-05-05 12:00:00,2030-05-06 23:59:59,\n");
    Play("clock 2030-05-05 11:50:00");
    GoToTheTable();
    ASSERT_EQ(Balls(), 10);
    Play("clock 2030-05-05 12:00:01");
    Run(15);
    EXPECT_EQ(Balls(), 20);
    EXPECT_FALSE(Get<Ui::IPanelService>().IsOpen(Global::PanelName::LostWalletPanel));
}

TEST_F(PlinkoTests, KeepsTheBallsOnceAllPrizesAreWonAndSellsNoMore) {
    SetTable("Plinko.PlinkoProgressRewards",
             "PlinkoType,PlinkoBalanceType,PlinkoID,RequiredScore,RewardType,RewardAmount\n"
             "Usual,Start,Plinko_Weekend,1,Money,1000\nUsual,NG1,Plinko_Weekend,2,Money,2000\n");
    GoToTheTable();
    Get<Rewards::Wallet>().EventAccount()->Set(2, {"Test"});
    GoToTheBoard();
    const auto hasShop = [this] {
        return Get<Ui::IPanelService>().IsOpen(Global::PanelName::PlinkoShopPanel);
    };
    Play("tap Target#2");
    ASSERT_TRUE(RunUntilLanded());
    Play("until AllWon 60");
    Run(4);
    Play("tap Target#1");
    Run(1);
    EXPECT_EQ(Balls(), 1);
    EXPECT_EQ(Play("text AllWon/Worth"), "When time is up, your balls become 250 <sprite=icons/coin>");
    Play("tap BagButton");
    Play("until Window/AllWon 1");
    Play("tap Bag");
    Get<Rewards::Wallet>().EventAccount()->Set(0, {"Test"});
    Play("tap Target#1");
    Run(1);
    EXPECT_FALSE(hasShop());
    EXPECT_EQ(Play("text AllWon/Worth"), "");
    Get<Rewards::Wallet>().EventAccount()->Set(1, {"Test"});
    Run(1);
    Game->Restart(false);
    GoToTheBoard();
    Play("until AllWon 5");
    EXPECT_FALSE(hasShop());
    Play("tap ExitButton");
    GoToTheTable();
    SetTable("Plinko.PlinkoProgressRewards",
             "PlinkoType,PlinkoBalanceType,PlinkoID,RequiredScore,RewardType,RewardAmount\n"
             "Usual,Start,Plinko_Weekend,1,Money,1000\nUsual,NG1,Plinko_Weekend,2,Money,2000\n"
             "Usual,NG1,Plinko_Weekend,100000,Money,4000\n");
    Game->Restart(false);
    GoToTheBoard();
    EXPECT_ANY_THROW(Play("text AllWon/Title")) << "an update has brought another prize";
    Play("tap Target#1");
    ASSERT_TRUE(RunUntilLanded());
    EXPECT_EQ(Balls(), 0);
    Run(8);
    EXPECT_TRUE(hasShop());
}

TEST_F(PlinkoTests, ClosesTheShopWhenTheEventEnds) {
    GoToTheTable();
    Get<Rewards::Wallet>().EventAccount()->Sub(10, {"Test"});
    GoToTheBoard();
    Play("tap Target#1");
    Run(2);
    ASSERT_TRUE(Get<Ui::IPanelService>().IsOpen(Global::PanelName::PlinkoShopPanel));
    Play("event end Plinko");
    GoToTheTable();
    EXPECT_FALSE(Event());
    Play("tap MenuButton");
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(PlinkoTests, WaitsForTheServerWithOneBall) {
    GoToTheBoard();
    Play("server down");
    Play("tap Target#2");
    EXPECT_ANY_THROW(Play("tap MultiplierButton"));
    EXPECT_ANY_THROW(Play("tap Target#1"));
    Run(3);
    EXPECT_EQ(Record().Drop.Number, 0);
    Play("server up");
    TapUntilConnected();
    ASSERT_TRUE(RunUntilLanded());
    EXPECT_EQ(Balls(), 9);
    EXPECT_EQ(Record().Drop.Number, 1);
}

TEST_F(PlinkoTests, LetsBallsFallIntoEveryBucketInAFewSeconds) {
    GoToTheBoard();
    auto& mode = *Get<Boot::IGameModesService>().Plinko();
    auto& board =
        mode.Resolve<Boot::ISceneService<PlinkoSceneGameComponentsProvider>>()->GameSceneComponentsProvider();
    std::vector<int> buckets(board.Buckets().size());
    for (int target = 0; target < 3; ++target) {
        const PlinkoDrops drops = PlinkoDrops::Try(board, *mode.Resolve<Markov::PlinkoChain>(),
                                                   *mode.Resolve<Markov::PlinkoProcessData>(), target, 60);
        for (std::size_t bucket = 0; bucket < buckets.size(); ++bucket)
            buckets[bucket] += drops.Buckets[bucket];
        EXPECT_THAT(drops.Seconds[30], testing::AllOf(testing::Gt(2.5f), testing::Lt(6.f)));
        EXPECT_LT(drops.Seconds.back(), 15);
    }
    EXPECT_THAT(buckets, testing::Each(testing::Gt(5)));
}

TEST_F(PlinkoTests, PutsUpWhatTheLayoutNamesWithGoldOnTheBestBucket) {
    SetTable("Plinko.PlinkoTickets", "AmountTickets\n5\n70\n10\n70\n5");
    GoToTheBoard();
    auto& mode = *Get<Boot::IGameModesService>().Plinko();
    auto& board =
        mode.Resolve<Boot::ISceneService<PlinkoSceneGameComponentsProvider>>()->GameSceneComponentsProvider();
    EXPECT_EQ(board.Targets().size(), 3);
    std::vector<bool> best;
    for (const auto& bucket : board.Buckets())
        best.push_back(bucket->IsMaxReward());
    EXPECT_THAT(best, testing::ElementsAre(false, true, false, false, false));
    for (const auto& kind : engine::TypeOf<PlinkoActorType>().Values)
        EXPECT_TRUE(mode.Resolve<PlinkoFactory>()->Create(board.Holder(), PlinkoActorType(kind.Value)))
            << kind.Name;
}

TEST_F(PlinkoTests, CanBePlayedWithRowsThatDontFit) {
    SetTable("Plinko.Definition",
             "ID,StartLocationNumber,WarmupLocationNumber,PlinkoType\nPlinko_Weekend,1,1,Usaul");
    SetTable("Plinko.PlinkoTickets", "AmountTickets\n5\n70");
    SetTable("Plinko.BoostType", "PlinkoType,BoostType,CountActivation,TicketsAmount,BonusTickets\n"
                                 "Usual,L_Boost,6,3,5");
    GoToTheBoard();
    EXPECT_EQ(Round().TicketsOf(0), 5);
    EXPECT_EQ(Round().TicketsOf(4), 70);
    EXPECT_EQ(Round().HitElevator().Tickets, 3);
    EXPECT_EQ(Round().HitBoost(0).Tickets, 3);
    EXPECT_FALSE(Record().ProgressRewards.empty());
    EXPECT_THAT(Log.Errors, testing::Contains(testing::HasSubstr("too short for the board")));
}

TEST_F(PlinkoTests, CollectsWonBallsOnItsButton) {
    GoToTheTable();
    Play("give EventCurrency=15");
    GoToTheTable();
    EXPECT_EQ(Balls(), 25);
    Run(1); // its mark changes when they have landed
    EXPECT_EQ(Play("text PlinkoButton/Body/Mark/Count"), "25");
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(PlinkoTests, GivesTheBallsOfABumperThoughTheServerRefusesThemOnce) {
    SetTable("Plinko.BoostRewardType", "PlinkoType,BoostRewardType,RewardsAmount\n"
                                       "Usual,EventCurrency,3\nUsual,EventCurrency,3");
    GoToTheBoard();
    const std::int64_t balls = Balls();
    Record().CurrentBoostProgressViewByIndexBoost[0] = 20;
    Server.Line().Refuse("update_wallet", 1);
    EXPECT_TRUE(Round().HitBoost(0).IsBonus);
    Run(2);
    EXPECT_EQ(Balls(), balls + 3);
    EXPECT_TRUE(HasPaidFor(R"("PlinkoBoost":3)"));
    EXPECT_EQ(Mode(), GlobalState::LoadPlinkoState);
}

TEST_F(PlinkoTests, GivesTheBallsOfABumperOnceThoughTheGameIsKilledAsTheyCome) {
    SetTable("Plinko.BoostRewardType", "PlinkoType,BoostRewardType,RewardsAmount\n"
                                       "Usual,EventCurrency,3\nUsual,EventCurrency,3");
    GoToTheBoard();
    const std::int64_t balls = Balls();
    for (int drop = 1; drop <= 3; ++drop) { // the ball before this one has missed the bumper
        Record().Drop.Number = drop;
        Record().CurrentBoostProgressViewByIndexBoost[0] = 20;
        EXPECT_TRUE(Round().HitBoost(0).IsBonus);
        Run(2);
        Game->Restart(true);
        GoToTheBoard();
        EXPECT_EQ(Balls(), balls + 3);
    }
}

TEST_F(PlinkoTests, CountsHitsOnTheBumpers) {
    GoToTheBoard();
    auto& round = Round();
    Record().Drop = {.Balls = 1};
    Record().CurrentBoostProgressViewByIndexBoost[0] = 20;
    const PlinkoRound::Hit hit = round.HitBoost(0);
    EXPECT_TRUE(hit.IsBonus);
    EXPECT_EQ(hit.Tickets, 3 + 5);
    EXPECT_EQ(Record().BagRewards.size(), 1);
    round.ChargeBoost(0);
    EXPECT_FLOAT_EQ(Record().CurrentBoostProgressViewByIndexBoost[0], 360 - 40) << "what was too much counts";

    EXPECT_EQ(round.TicketsOf(2), 50);
    int hits = 1;
    while (!round.HitElevator().IsBonus)
        ++hits;
    EXPECT_EQ(hits, 8);
    EXPECT_EQ(round.TicketsOf(2), 100);
    round.Land(2);
    round.End();
    EXPECT_EQ(round.TicketsOf(2), 50);
    EXPECT_EQ(Record().AmountTickets, 3 + 5 + 7 * 5 + 15 + 100);
    Get<Boot::IGameModesService>().Plinko()->Resolve<PlinkoMultiplyBallsService>()->Choose(10);
    EXPECT_EQ(round.TicketsOf(2), 500);
}

TEST_F(PlinkoTests, FillsABumperAgainThatWasHitTwiceAtTheHighestBet) {
    GoToTheBoard();
    Get<Rewards::Wallet>().EventAccount()->Set(200, {"Test"});
    Get<Boot::IGameModesService>().Plinko()->Resolve<PlinkoMultiplyBallsService>()->Choose(10);
    EXPECT_TRUE(Round().HitBoost(0).IsBonus);
    EXPECT_FALSE(Round().HitBoost(0).IsBonus);
    Round().ChargeBoost(0);
    EXPECT_FLOAT_EQ(Record().CurrentBoostProgressViewByIndexBoost[0], 360);
}

}
