#include "rewards/PurseGame.hpp"

using namespace std::chrono_literals;
using testing::Contains;
using testing::HasSubstr;

namespace {

// 30 energy fit, 5 come back each hour.
class EnergyOfAPlayer : public PurseGame {
protected:
    std::int64_t Now() { return Energy().Energy().Value(); }
    void Spend(std::int64_t count) {
        ASSERT_TRUE(Await(Energy().RemoveEnergy(count, Why())));
        Loop->Run(0.1); // the countdown is saved too
    }
    double MinutesLeft() {
        const auto counter = Energy().DateTimeCounter().Value();
        return counter ? engine::TotalSeconds(counter->Time.Value()) / 60 : -1;
    }
};

TEST_F(EnergyOfAPlayer, ComesBackByTheHourUntilItIsFull) {
    Start();
    EXPECT_EQ(MinutesLeft(), -1);
    Spend(8);
    EXPECT_NEAR(MinutesLeft(), 60, 0.1);
    Pass(59min);
    EXPECT_EQ(Now(), 22);
    Pass(2min);
    EXPECT_EQ(Now(), 27);
    EXPECT_NEAR(MinutesLeft(), 59, 0.1);
    Pass(1h);
    EXPECT_EQ(Now(), 30);
    EXPECT_EQ(MinutesLeft(), -1);
}

TEST_F(EnergyOfAPlayer, ComesBackWhileTheGameIsClosed) {
    struct Case {
        std::int64_t Spent;
        std::chrono::minutes Away;
        std::int64_t Energy;
        double MinutesLeft;
    };
    for (const Case& wanted : {Case{20, 30min, 10, 30}, Case{20, 210min, 25, 30}, Case{2, 210min, 30, -1},
                               Case{30, 9 * 24h, 30, -1}}) {
        Start();
        Await(Energy().Set(30, Why()));
        Spend(wanted.Spent);
        Kill();
        Pass(wanted.Away);
        Start();
        EXPECT_EQ(Now(), wanted.Energy) << wanted.Away.count();
        EXPECT_NEAR(MinutesLeft(), wanted.MinutesLeft, 0.1) << wanted.Away.count();
        Kill();
    }
}

TEST_F(EnergyOfAPlayer, IsNeitherLostNorPaidTwiceWhenAKillCutsARefill) {
    Start();
    Spend(30);
    Line->DelaySeconds = 0.2;
    // The refill's calls are cut off a frame later each time: before they are sent, before the answers, after
    // them.
    for (int frames = 1; frames < 60; ++frames) {
        Time += 61min;
        Loop->RunFrame(engine::FrameLoop::UsualFrame, 61 * 60);
        Loop->Run(0.4 + frames * engine::FrameLoop::UsualFrame);
        Kill();
        Start();
        Loop->Run(1);
        ASSERT_EQ(Now(), 5) << "killed after " << frames << " frames";
        ASSERT_GT(MinutesLeft(), 0) << "killed after " << frames << " frames";
        Await(Energy().Set(0, Why()));
    }
}

TEST_F(EnergyOfAPlayer, ComesBackAfterRefusalsAndOutages) {
    Start();
    Spend(30);
    Line->Refuse("update_wallet", 1);
    Pass(61min);
    EXPECT_EQ(Now(), 0);
    Pass(1h);
    EXPECT_EQ(Now(), 10) << "the refused refill came with the next one";
    Line->IsDown = true;
    Pass(1h);
    EXPECT_EQ(Now(), 10);
    Line->IsDown = false;
    Loop->Run(5);
    EXPECT_EQ(Now(), 15);
}

TEST_F(EnergyOfAPlayer, DoesNotWaitForAClockThatWasAhead) {
    Start();
    Time += 24h * 365;
    Restart();
    Spend(30);
    Time = Time - 24h * 365;
    Restart();
    EXPECT_NEAR(MinutesLeft(), 60, 0.1);
    Pass(61min);
    EXPECT_EQ(Now(), 5);
}

TEST_F(EnergyOfAPlayer, TakesAllOrNothing) {
    Start();
    EXPECT_FALSE(Await(Energy().RemoveEnergy(31, Why())));
    const auto first = Energy().RemoveEnergy(20, Why());
    EXPECT_FALSE(Await(Energy().RemoveEnergy(20, Why()))) << "the first one took it already";
    EXPECT_EQ(Now(), 10);
    Line->Refuse("update_wallet", 1);
    EXPECT_THROW(Await(Energy().RemoveEnergy(10, Why())), Rewards::WalletRefusedError);
    EXPECT_EQ(Now(), 10);
    Await(Energy().AddEnergyFromRewardAds());
    EXPECT_EQ(Now(), 17);
}

TEST_F(EnergyOfAPlayer, GrowsWithTheKingdom) {
    Start();
    Await(Wallet().Crown.Add(4, Why()));
    EXPECT_EQ(Energy().MaxEnergy(), 40);
    EXPECT_EQ(Energy().EnergyForTimer(), 8);
    Server->SetBalance("crown", 0);
    Restart();
    EXPECT_EQ(Energy().MaxEnergy(), 30) << "without a crown the lowest level counts";
}

TEST_F(EnergyOfAPlayer, StaysAsItIsWithoutAPeriod) {
    Tables["Balance.Game"] = "StartEnergy,EnergyCounterTime\n30,0";
    Start();
    EXPECT_THAT(Log.Errors, Contains(HasSubstr("energy doesn't refill")));
    Spend(30);
    Pass(24h);
    EXPECT_EQ(Now(), 0);
}

}
