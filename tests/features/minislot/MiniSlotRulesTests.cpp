#include "features/minislot/SlotGame.hpp"

using namespace Features::MiniSlot;
using enum MiniSlotRewardType;
using testing::Contains;
using testing::ElementsAre;

namespace {

class MiniSlotRulesTests : public SlotGame {
protected:
    MiniSlotSpin Spin() {
        const MiniSlotSpin spin = Of<MiniSlotSpinService>().Play();
        Run(1);
        return spin;
    }
};

TEST_F(MiniSlotRulesTests, StopsOnEachSymbolAsOftenAsItIsTold) {
    SetSymbols("false,Coin,60\nfalse,Energy,30\nfalse,Joker,10\n", "1,Coin,1\n1,Energy,1\n");
    Start(0);
    constexpr int spins = 100000;
    std::map<MiniSlotRewardType, int> drawn, drawnInBonusGame;
    for (int spin = 0; spin < spins; ++spin) {
        ++drawn[Of<MiniSlotRandomRewardService>().GetRandomRewardIndex()];
        ++drawnInBonusGame[Of<MiniSlotRandomRewardService>().GetRandomBonusIndex()];
    }
    EXPECT_NEAR(drawn[Coin], spins * 0.6, spins * 0.01);
    EXPECT_NEAR(drawn[Energy], spins * 0.3, spins * 0.01);
    EXPECT_NEAR(drawn[Joker], spins * 0.1, spins * 0.01);
    EXPECT_NEAR(drawnInBonusGame[GoldJoker], spins / 7, spins * 0.01);
    EXPECT_EQ(drawnInBonusGame[Coin] + drawnInBonusGame[GoldJoker], spins);
}

TEST_F(MiniSlotRulesTests, LeadsThroughTheBonusGameToAGoldenJoker) {
    SetSymbols("false,Coin,100\n", "1,Coin,100\n"); // no row for a joker
    Start(10);
    Record().CurrentEnergyPlayer = 7;
    Record().MultiplierEnergy = 2;
    std::vector<std::int64_t> won;
    for (int spin = 0; spin < 6; ++spin) {
        Spin();
        won.push_back(Record().CurrentMoneyPlayer);
    }
    EXPECT_THAT(won, ElementsAre(100, 300, 700, 1500, 2300, 3100));
    EXPECT_TRUE(Record().IsBonusGame);
    EXPECT_EQ(Swords(), 6) << "the last two were free";

    SetSymbols("false,Joker,100\n", "1,Coin,100\n");
    Game->Restart(false); // in the middle of the bonus game
    GoToTheTable();
    const MiniSlotSpin locked = Spin();
    EXPECT_EQ(locked.Reward.Type, GoldJoker) << "nothing else can be drawn";
    EXPECT_TRUE(locked.WasBonusGame);
    EXPECT_FALSE(Record().IsBonusGame);
    EXPECT_EQ(Record().MoneyReward, 3100);
    EXPECT_EQ(Record().CurrentEnergyPlayer, 7);
    EXPECT_EQ(Record().MultiplierEnergy, 2);
    EXPECT_EQ(Swords(), 6);
}

TEST_F(MiniSlotRulesTests, KeepsTheGoldenJokerAwayForSoManySpins) {
    SetSymbols("false,Coin,1\nfalse,Joker,1000\n", "1,Coin,1\n");
    Start(10);
    Record().IsBonusGame = true;
    auto& locker = Of<MiniSlotResultLockerService>();
    locker.Lock(GoldJoker);
    locker.Lock(Coin); // not among those that can be
    std::vector<MiniSlotRewardType> drawn;
    for (int spin = 0; spin < 3; ++spin) {
        drawn.push_back(Spin().Reward.Type);
        locker.Lock(GoldJoker); // it is already
    }
    EXPECT_THAT(drawn, ElementsAre(Coin, Coin, Coin));
    locker.NextTurn();
    EXPECT_FALSE(locker.IsInLock(GoldJoker));
}

TEST_F(MiniSlotRulesTests, ShowsEachSymbolOnceAroundTheResult) {
    Start(1000);
    for (int spin = 0; spin < 30; ++spin) {
        const MiniSlotSpin shown = Of<MiniSlotSpinService>().Play();
        EXPECT_EQ(shown.Reel.at(1), shown.Reward.Type);
        if (shown.WasBonusGame)
            EXPECT_THAT(shown.Reel, Contains(Coin));
        else
            EXPECT_THAT(shown.Reel, testing::UnorderedElementsAre(Coin, Energy, Joker));
    }
}

TEST_F(MiniSlotRulesTests, LowersABetThatTheSwordsDontPay) {
    Start(50); // bets of 1, 2, 5, 10 and 20 from 0, 10, 40, 120 and 400 swords on
    auto& bet = Of<MiniSlotMultiplySpinService>();
    std::vector<int> bets{bet.CurrentValue()};
    for (int press = 0; press < 5; ++press) {
        bet.IncrementValue();
        bets.push_back(bet.CurrentValue());
    }
    EXPECT_THAT(bets, ElementsAre(1, 2, 5, 1, 2, 5));
    EXPECT_TRUE(bet.IsMaxBet());
    Get<Rewards::Wallet>().FoldCurrency.Sub(47, {"test"});
    Run(1);
    EXPECT_FALSE(bet.CanRotate());
    Record().IsBonusGame = true; // which a golden joker ends
    Record().CurrentEnergyPlayer = 3;
    Of<MiniSlotRuntimeDataService>().TakeCoins();
    EXPECT_TRUE(Record().IsBetFixed) << "the energy still grows with it";
    Of<MiniSlotRuntimeDataService>().TakeWin();
    EXPECT_FALSE(Record().IsBetFixed);
    bet.UpdateValue();
    EXPECT_EQ(bet.CurrentValue(), 1);
    EXPECT_TRUE(bet.CanRotate());

    Record().IndexSpinMultiplier = 9; // of a longer table
    bet.UpdateValue();
    EXPECT_EQ(bet.CurrentValue(), 1);
}

TEST_F(MiniSlotRulesTests, KeepsTheBetWhileAWinOfAnEarlierVersionIsPending) {
    Start(50);
    Record().CurrentMoneyPlayer = 300;
    Of<MiniSlotRuntimeDataService>().Save();
    Run(1);
    EXPECT_FALSE(Record().IsBetFixed); // which that version didn't know
    Game->Restart(false);
    GoToTheTable();
    EXPECT_TRUE(Record().IsBetFixed);
}

// An earlier run that has no record is shown that of this one.
TEST_F(MiniSlotRulesTests, LeavesTheWinToItsRunWhenAnEarlierOneIsSettled) {
    Start(10);
    Record().CurrentMoneyPlayer = 500;
    Of<MiniSlotRuntimeDataService>().Save();
    Run(1);
    const std::int64_t before = Coins();
    Server.Line().Server.StoreObject("Event", "OpenRuns",
                                     R"({"Runs":[{"GameContentType":7,"GameContentID":"Slot_Crown",
        "StartDate":"2030-05-01T00:00:00","EndDate":"2030-05-01T23:59:59","Context":""}]})");
    Game->Restart(false);
    GoToTheTable();
    EXPECT_EQ(Record().CurrentMoneyPlayer, 500);
    EXPECT_EQ(Coins(), before);
}

TEST_F(MiniSlotRulesTests, PaysTheFreeSpinsThatAreLeftWhenItsRunIsOver) {
    SetSymbols("false,Coin,1\nfalse,Joker,1000000\n", "1,Coin,100\n");
    for (const bool isAway : {false, true}) {
        Start(0);
        const std::int64_t before = Coins();
        Record().CurrentMoneyPlayer = 1500;
        Record().MultiplierCoins = 4;
        Record().IsBonusGame = true;
        Record().Locks = {{GoldJoker, 2}};
        Of<MiniSlotRuntimeDataService>().Save();
        Run(1);
        Play(isAway ? "clock 2030-05-10 12:00:00" : "clock 2030-05-08 00:00:01");
        if (isAway) {
            Game->Restart(true);
            GoToTheTable();
        }
        Run(5);
        ASSERT_TRUE(RunUntilPaid());
        EXPECT_FALSE(Event());
        EXPECT_EQ(Coins(), before + 1500 + 2 * 800) << isAway;
        BeginRunOn("09");
        Game->Restart(false);
    }
}

TEST_F(MiniSlotRulesTests, BeginsEachRunOnceWithWhatBelongsToTheLast) {
    Start(30); // earned before the first visit, and kept by the restart
    Record().CurrentMoneyPlayer = 500;
    Record().MoneyReward = 4000;
    Of<MiniSlotRuntimeDataService>().Save();
    Run(1);
    const std::int64_t before = Coins();
    BeginRunOn("09");
    Game->Restart(false);
    GoToTheTable();
    EXPECT_EQ(Swords(), 30) << "they stay his";
    EXPECT_EQ(Record().ID, "Slot_Crown 2030-05-09 00:00:00");
    ASSERT_TRUE(RunUntilPaid());
    Run(2);
    EXPECT_EQ(Coins(), before + 4500) << "what was won is paid";
    EXPECT_EQ(Record().MoneyReward, 0);
}

}
