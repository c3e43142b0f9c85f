#include "rewards/wallet/Wallet.hpp"
#include "support/WholeGame.hpp"

#include <fmt/format.h>

using Boot::GlobalState;

class RewardPacks : public WholeGame {
protected:
    RewardPacks() {
        Play("tutorial off");
        Play("clock 2030-05-01 09:00:00");
        Play("table EventsCalendar.MainVersion RewardPack,Pack_Money,2030-05-01 00:00:00,2030-05-03 "
             "23:59:59,");
        Play("table RewardPacks.Packs Pack_Money,1,1,Money,25000");
        Play("table RewardPacks.Packs Pack_Energy,1,1,Energy,25");
    }
    std::int64_t CoinsAtTheTable() {
        EXPECT_TRUE(RunTo(GlobalState::LoadBlackJackState));
        Run(4);
        return Get<Rewards::Wallet>().Money.Balance.Value();
    }
    void PlayAHandAsAChestComes(int energy = 50) {
        Server.Line().Server.SetTable("EventsCalendar.MainVersion",
                                      "GameContentType,GameContentID,DateStart,DateEnd,Context\n"
                                      "RewardPack,Pack_Chest,2030-05-01 10:00:00,2030-05-01 23:59:59,\n");
        Play("table RewardPacks.Packs Pack_Chest,1,1,Red_chest,-");
        Play("clock 2030-05-01 09:59:50");
        CoinsAtTheTable();
        Play(fmt::format("server wallet energy {}", energy));
        Game->Restart(false);
        CoinsAtTheTable();
        Play("clock 2030-05-01 10:00:00");
        Run(3);
        Play("tap DeckView");
    }
    std::int64_t CoinsAfter(const char* time) {
        Play(std::string("clock ") + time);
        Game->Restart(false);
        return CoinsAtTheTable();
    }
};

TEST_F(RewardPacks, AreGivenOnceADay) {
    constexpr int start = 10'000, gift = 25'000;
    EXPECT_EQ(CoinsAtTheTable(), start + gift);
    EXPECT_EQ(CoinsAfter("2030-05-01 20:00:00"), start + gift);
    EXPECT_EQ(CoinsAfter("2030-05-02 09:00:00"), start + 2 * gift);
    EXPECT_EQ(CoinsAfter("2030-05-04 00:00:00"), start + 2 * gift);
}

TEST_F(RewardPacks, AreNotShownAgainAfterAFlightWest) {
    EXPECT_EQ(CoinsAtTheTable(), 35'000);
    EXPECT_EQ(CoinsAfter("2030-05-02 09:00:00"), 60'000);
    Server.Line().TakeCalls();
    EXPECT_EQ(CoinsAfter("2030-05-01 20:00:00"), 60'000);
    EXPECT_EQ(CoinsAfter("2030-05-02 07:00:00"), 60'000);
    EXPECT_FALSE(HasPaidFor("RewardPack"));
}

TEST_F(RewardPacks, OfOneDayFollowEachOther) {
    Server.Line().Server.SetTable("EventsCalendar.MainVersion",
                                  "GameContentType,GameContentID,DateStart,DateEnd,Context\n"
                                  "RewardPack,Pack_Money,2030-05-01 00:00:00,2030-05-01 23:59:59,\n"
                                  "RewardPack,Pack_Energy,2030-05-01 00:00:00,2030-05-01 23:59:59,\n");
    EXPECT_EQ(CoinsAtTheTable(), 35'000);
    Play("tap DeckView"); // the second comes after the hand
    Run(8);
    const std::int64_t energy = Get<Rewards::Wallet>().Energy.Balance.Value();
    EXPECT_GT(energy, 50);
    const std::int64_t coins = Get<Rewards::Wallet>().Money.Balance.Value();
    for (int start = 0; start < 2; ++start) {
        Game->Restart(false);
        EXPECT_EQ(CoinsAtTheTable(), coins);
        EXPECT_EQ(Get<Rewards::Wallet>().Energy.Balance.Value(), energy);
        EXPECT_THAT(Server.Line().Server.StoredObject("RewardPackSaveData", "RewardPack").value(),
                    testing::AllOf(testing::HasSubstr("Pack_Money"), testing::HasSubstr("Pack_Energy")));
    }
    EXPECT_FALSE(Log.Has("left out"));
    EXPECT_THAT(Log.Errors, testing::IsEmpty());
}

TEST_F(RewardPacks, OpenTheirChestAfterTheHandInWhichTheyCame) {
    PlayAHandAsAChestComes();
    Play("until ChestGiverPanel 20");
    Game->Restart(true);
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Play("until ChestGiverPanel 20"); // of which he has seen nothing yet
}

TEST_F(RewardPacks, LeaveWhatElseWaitsToItsOwnWindow) {
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Run(4);
    Get<Rewards::IGiveoutRewardsService>().AddReward(std::make_shared<Rewards::MoneyReward>(7),
                                                     {"Calendar", "", "of yesterday"});
    Run(1);
    Play("clock 2030-05-02 09:00:00");
    Game->Restart(true);
    EXPECT_TRUE(Game->Running().Loop().RunUntil(
        [this] { return Get<Ui::IPanelService>().IsOpen(Global::PanelName::RewardsPanel); }));
    EXPECT_TRUE(RunUntilPaid());
    EXPECT_EQ(CoinsAtTheTable(), 10'000 + 2 * 25'000 + 7);
}

TEST_F(RewardPacks, AreGivenOnceWheneverTheGameIsKilled) {
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    for (int moment = 0; moment < 12; ++moment) {
        Run(0.05 * moment);
        Game->Restart(true);
        ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    }
    EXPECT_EQ(CoinsAtTheTable(), 35'000);
}

TEST_F(RewardPacks, ComeAtOnceToAPlayerWhoWaitsForEnergy) {
    Server.Line().Server.SetTable("EventsCalendar.MainVersion",
                                  "GameContentType,GameContentID,DateStart,DateEnd,Context\n"
                                  "RewardPack,Pack_Energy,2030-05-01 09:01:00,2030-05-01 23:59:59,\n");
    CoinsAtTheTable();
    Play("server wallet energy 0");
    Game->Restart(false);
    CoinsAtTheTable();
    ASSERT_EQ(Get<Rewards::Wallet>().Energy.Balance.Value(), 0);
    Play("clock 2030-05-01 09:01:00");
    Run(3);
    EXPECT_GE(Get<Rewards::Wallet>().Energy.Balance.Value(), 25);
}

TEST_F(RewardPacks, ComeAfterTheLastHandThoughThePlayerTapsOn) {
    Server.Line().Server.SetTable("EventsCalendar.MainVersion",
                                  "GameContentType,GameContentID,DateStart,DateEnd,Context\n"
                                  "RewardPack,Pack_Energy,2030-05-01 09:01:00,2030-05-01 23:59:59,\n");
    CoinsAtTheTable();
    Play("server wallet energy 1");
    Game->Restart(false);
    CoinsAtTheTable();
    Play("clock 2030-05-01 09:01:00");
    Run(2);
    Play("tap DeckView");
    Run(1);
    Play("tap BetButton");
    Run(8);
    EXPECT_GE(Get<Rewards::Wallet>().Energy.Balance.Value(), 25);
}

// Whenever it begins during the last hand, or while its coins come home.
TEST_F(RewardPacks, ComeBeforeEnergyIsOfferedForMoney) {
    std::string calendar = "GameContentType,GameContentID,DateStart,DateEnd,Context\n";
    for (int day = 3; day <= 8; ++day)
        calendar += fmt::format("RewardPack,Pack_Energy,2030-05-0{0} 09:01:00,2030-05-0{0} 23:59:59,\n", day);
    Server.Line().Server.SetTable("EventsCalendar.MainVersion", calendar);
    CoinsAtTheTable();
    for (int day = 3; day <= 8; ++day) {
        Play(fmt::format("clock 2030-05-0{} 09:00:00", day));
        Play("server wallet energy 1");
        Game->Restart(false);
        CoinsAtTheTable();
        Play(fmt::format("clock 2030-05-0{} 09:00:56", day));
        Run(0.5 * day - 0.5);
        Play("tap DeckView");
        Run(9);
        EXPECT_GE(Get<Rewards::Wallet>().Energy.Balance.Value(), 25) << 4.5 - 0.5 * day << " s after his tap";
    }
}

TEST_F(RewardPacks, OpenTheirChestBeforeEnergyIsOfferedForMoney) {
    PlayAHandAsAChestComes(1);
    Run(1);
    Play("tap BuildButton");
    Play("until ChestGiverPanel 20");
}

TEST_F(RewardPacks, LeaveTheWayToWhatThePlayerHasTappedDuringHisHand) {
    PlayAHandAsAChestComes();
    Run(1);
    Play("tap BuildButton");
    EXPECT_TRUE(RunTo(GlobalState::LoadBuildMetaState));
    Run(3);
    Play("tap HomeButton");
    Play("until ChestGiverPanel 20");
}
