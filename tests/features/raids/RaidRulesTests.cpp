#include "balance/GatesRobberyRewardsDataContainer.hpp"
#include "features/raids/attack/BiomeAttackGamePanelPresenter.hpp"
#include "features/raids/bots/BotsLogicService.hpp"
#include "features/raids/gates/GatesRobberyDataService.hpp"
#include "features/raids/news/PassedTimeText.hpp"
#include "features/raids/opponents/StealMoney.hpp"

#include <gmock/gmock.h>

using namespace Features::Raids;
using namespace std::chrono_literals;
using Balance::GatesRobberyRewardData;
using testing::ElementsAre;
using testing::IsEmpty;

TEST(RobberyLoot, IsARoundSumThatChanges) {
    std::int64_t previous = 0;
    for (int draw = 0; draw < 100; ++draw) {
        const std::int64_t drawn = StealMoney::Draw(10'000, 30'000, previous);
        EXPECT_TRUE(drawn == 16'000 || drawn == 24'000) << drawn;
        EXPECT_NE(drawn, previous);
        previous = drawn;
    }
    EXPECT_EQ(StealMoney::Draw(8'000, 9'000, 8'000), 8'000) << "there is no other one";
    EXPECT_EQ(StealMoney::Draw(9'000, 10'000, 0), 9'000) << "there is no round one";
    EXPECT_EQ(StealMoney::Draw(0, 8'000, 0), 8'000);
}

TEST(RobberyShares, AreTheLargestBelowWhatIsToBeFound) {
    const GatesRobberyRewardData row{.PercentsRewards = {10, 20, 30, 40, 50}};
    EXPECT_THAT(row.SharesFor(100), ElementsAre(50, 40, 30));
    EXPECT_THAT(row.SharesFor(45), ElementsAre(40, 30));
    EXPECT_THAT(row.SharesFor(30), ElementsAre(20, 10));
    EXPECT_THAT(row.SharesFor(5), IsEmpty()) << "no share is so small";
    EXPECT_THAT(row.SharesFor(0), IsEmpty());
}

TEST(RobberyShares, AreCountedInSinglePrecision) {
    EXPECT_EQ(GatesRobberyRewardData::CoinsOf(30, 64'000), 19'200);
    EXPECT_EQ(GatesRobberyRewardData::CoinsOf(12.5f, 8'001), 1'000);
    EXPECT_EQ(GatesRobberyRewardData::CoinsOf(100, 16'777'217), 16'777'216);
    EXPECT_EQ(GatesRobberyRewardData::CoinsOf(50, 16'000'000'000), 8'000'000'000);
}

TEST(Gates, PayTheirSharesInAnyOrderAndThenFail) {
    GatesRobberyDataService gates;
    gates.Begin(10'000, {50, 40, 30}, 4);
    std::set<std::int64_t> paid;
    for (int tap = 0; tap < 3; ++tap)
        paid.insert(gates.Open()->CountReward);
    EXPECT_THAT(paid, ElementsAre(3'000, 4'000, 5'000));
    EXPECT_FALSE(gates.IsCompleted());
    EXPECT_FALSE(gates.Open());
    EXPECT_EQ(gates.GatesRobberySoftCurrency(), 12'000);

    gates.Begin(10'000, {}, 4);
    EXPECT_FALSE(gates.Open()) << "nothing is to be found";

    gates.Begin(10'000, {40, 60}, 2);
    gates.Open();
    gates.Open();
    EXPECT_TRUE(gates.IsCompleted());
}

TEST(Gates, ShowHowLargeTheTreasureIs) {
    using enum SizeCoinsRewardType;
    const std::vector<std::pair<std::int64_t, SizeCoinsRewardType>> cases{
        {10'000, Min}, {20'000, Min}, {20'001, Mid}, {30'000, Mid},
        {30'001, Max}, {40'000, Max}, {50'000, Min}};
    for (const auto& [money, size] : cases)
        EXPECT_EQ(GatesRobberyDataService::SizeOf(money, 10'000, 40'000), size) << money;
}

TEST(BotRobbery, TakesRoundSumsAndNeverMoreThanThereIs) {
    EXPECT_EQ(BotsLogicService::MoneyToSteal(111'000, 10), 11'000);
    EXPECT_EQ(BotsLogicService::MoneyToSteal(10'600, 100), 10'600);
    EXPECT_EQ(BotsLogicService::MoneyToSteal(0, 50), 0);
}

TEST(News, TellHowLongAgoTheyHappened) {
    const std::vector<std::pair<engine::TimeSpan, std::string>> cases{
        {-5s, "Now"},   {60s, "Now"},       {61s, "1m ago"}, {59min, "59m ago"},
        {1h, "1h ago"}, {125min, "2h ago"}, {24h, "1d ago"}, {25h, "1d ago"}};
    for (const auto& [passed, text] : cases)
        EXPECT_EQ(PassedTimeText(passed), text) << passed.count();
}

TEST(Opponent, HasANameThatFitsOnHisPlate) {
    EXPECT_EQ(BiomeAttackGamePanelPresenter::GetNickName("Alexandria"), "Alexandria");
    EXPECT_EQ(BiomeAttackGamePanelPresenter::GetNickName("Maximiliane"), "Maximil...");
}
