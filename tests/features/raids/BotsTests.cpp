#include "backend/NakamaPoolRequests.hpp"
#include "features/kingdom/IUpgradeStorage.hpp"
#include "features/raids/IBotsNewsNotifierService.hpp"
#include "features/raids/IBotsNewsService.hpp"
#include "features/raids/IBotsService.hpp"
#include "features/raids/IFakePlayersService.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "support/WholeGame.hpp"

#include <fmt/ranges.h>

using namespace Features::Raids;
using Boot::GlobalState;
using testing::HasSubstr;
using testing::SizeIs;

namespace {

class PlayerUnderAttack : public WholeGame {
protected:
    // With a few buildings, and much to lose.
    void Start(std::int64_t money = 1'000'000) {
        Server.Line().Server.SetTable("Bots.Definition",
                                      "AttackIntervalMinutes,FirstAttackInterval\n720,20\n");
        Play("tutorial off");
        Play("clock 2031-05-06 12:00:00");
        ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
        for (auto& building : Get<Features::Kingdom::IUpgradeStorage>().Data().ElementUpgradeData)
            building.Level = 2;
        Get<Features::Kingdom::IUpgradeStorage>().Save();
        Run(1);
        Server.Line().Server.SetBalance("money", money);
        Server.Line().Server.SetBalance("crown", 15);
        Server.Line().Server.SetBalance("shields", 0);
    }
    void ComeBack(const std::string& date) {
        Game->Restart(false);
        Play("clock " + date);
        Game->Restart(true);
        ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
        SecondsToTheTable = Game->Running().Loop().Time();
    }
    const std::vector<BotsNewsData>& News() { return Get<IBotsNewsService>().BotsNewsData(); }
    std::int64_t Stored(const char* currency) { return Server.Line().Server.Balance(currency); }
    double SecondsToTheTable = 0;
    // In one interval, of a tenth of the coins or a crown.
    void BeginNextInterval() {
        for (const char* table : {"Bots.RobberyAttack", "Bots.RobberyNoBuilding"})
            Server.Line().Server.SetTable(table, "MoneyPercentSteal,Probability\n10,100\n");
        Play("clock 2031-05-07 01:00:00");
    }
    std::int64_t Losses() { return (1'099'999 - Stored("money")) / 100'000 + 15 - Stored("crown"); }
    int CountNews(BotsAttackType type) {
        return int(std::ranges::count(News(), type, &BotsNewsData::AttackType));
    }
    std::int64_t StolenByTheNews() {
        std::int64_t sum = 0;
        for (const BotsNewsData& news : News())
            sum += news.MoneyStolen;
        return sum;
    }
    std::string SavedBots() { return Server.Line().Server.StoredObject("Game", "Bots").value_or(""); }
};

TEST_F(PlayerUnderAttack, IsAtTheTableAtOnceAfterAMonth) {
    Start(100'000'000);
    for (const char* table : {"Bots.RobberyAttack", "Bots.RobberyNoBuilding"})
        Server.Line().Server.SetTable(table, "MoneyPercentSteal,Probability\n1,100\n");
    Server.Line().TakeCalls();
    ComeBack("2031-05-06 12:10:00");
    const std::size_t usualCalls = Server.Line().TakeCalls().size();
    const double usualSeconds = SecondsToTheTable;
    ComeBack("2031-06-06 12:10:00");
    EXPECT_LT(Server.Line().TakeCalls().size(), usualCalls + 12);
    EXPECT_LT(SecondsToTheTable, usualSeconds + 1);
    EXPECT_LT(Stored("money"), 100'000'000);
    EXPECT_GT(Stored("money"), 0);
    EXPECT_LT(Stored("crown"), 15);
    EXPECT_GT(Get<IBotsNewsNotifierService>().CountNewNotifies(), 10);
}

TEST_F(PlayerUnderAttack, ReadsOfAllThatHeHasLostInAMonth) {
    Start(100'000'000);
    Server.Line().Server.SetBalance("shields", 5);
    for (const char* table : {"Bots.RobberyAttack", "Bots.RobberyNoBuilding"})
        Server.Line().Server.SetTable(table, "MoneyPercentSteal,Probability\n1,100\n");
    ComeBack("2031-06-06 12:10:00");
    EXPECT_EQ(StolenByTheNews(), 100'000'000 - Stored("money"));
    EXPECT_EQ(CountNews(BotsAttackType::Shield), 5);
}

TEST_F(PlayerUnderAttack, HasNewsOfEachWholeInterval) {
    Start();
    const std::string today = SavedBots();
    EXPECT_THAT(today, HasSubstr("2031-05-06"));
    // An attack for certain: no shields, and a robbery takes something always.
    for (const char* table : {"Bots.RobberyAttack", "Bots.RobberyNoBuilding"})
        Server.Line().Server.SetTable(table, "MoneyPercentSteal,Probability\n3,100\n");
    ComeBack("2031-05-08 06:00:00"); // three and a half
    ASSERT_THAT(News(), SizeIs(3));
    for (std::size_t index = 1; index < 3; ++index)
        EXPECT_EQ(engine::DateTime(News()[index].DateTime) - News()[index - 1].DateTime,
                  std::chrono::hours(12));
    Server.Line().Server.SetTable("Bots.Definition", "AttackIntervalMinutes,FirstAttackInterval\n720,1\n");
    ComeBack("1970-01-02 06:00:00"); // after an empty battery
    Run(61);
    ComeBack("2031-05-08 06:30:00");
    EXPECT_THAT(News(), SizeIs(3)) << "nobody comes twice for one interval";
    for (const BotsNewsData& news : News())
        EXPECT_TRUE(news.FakePlayer.Icon) << news.FakePlayer.Name;
}

TEST_F(PlayerUnderAttack, ReadsThatHeLostHisShieldBeforeHisBuilding) {
    Start(0); // nothing to rob
    Server.Line().Server.SetBalance("shields", 1);
    ComeBack("2031-05-20 12:30:00");
    ASSERT_THAT(News(), SizeIs(2));
    EXPECT_EQ(News()[0].AttackType, BotsAttackType::Shield);
    EXPECT_EQ(News()[1].AttackType, BotsAttackType::Attack);
    EXPECT_LT(engine::DateTime(News()[0].DateTime), News()[1].DateTime);
}

TEST_F(PlayerUnderAttack, LosesNothingTwiceWhenTheGameDiesDuringTheStart) {
    Start();
    BeginNextInterval();
    for (int attempt = 1; attempt < 40; ++attempt) {
        Game->Restart(true);
        Run(attempt * 0.05);
    }
    Game->Restart(true);
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    EXPECT_LE(Losses(), 1);
}

TEST_F(PlayerUnderAttack, LosesNothingTwiceWhenTheGameDiesWithTheLoss) {
    Start();
    BeginNextInterval();
    Game->Restart(true);
    Server.Line().DelaySeconds = 0.3;
    EXPECT_TRUE(Game->Running().Loop().RunUntil([this] { return Losses() > 0; }, 20));
    Game->Restart(true);
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    EXPECT_EQ(Losses(), 1);
}

// Nor of one that he was spared.
TEST_F(PlayerUnderAttack, ReadsOfEachLossWheneverTheGameDies) {
    Start();
    for (const char* table : {"Bots.RobberyAttack", "Bots.RobberyNoBuilding"})
        Server.Line().Server.SetTable(table, "MoneyPercentSteal,Probability\n5,100\n");
    Game->Restart(true);
    int shields = 0;
    for (int moment = 0; moment < 18; ++moment) {
        ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
        const bool hasShield = moment % 3 == 1;
        shields += hasShield;
        Server.Line().Server.SetBalance("shields", hasShield);
        Get<Rewards::Wallet>().Shields.Update(hasShield, 0);
        Server.Line().DelaySeconds = 1;
        Play(moment % 3 == 0 ? "bots Robbery" : "bots Attack");
        Run(moment * 0.1);
        Game->Restart(true);
        Server.Line().DelaySeconds = 0;
        ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
        shields -= int(Stored("shields"));
        EXPECT_EQ(StolenByTheNews(), 1'000'000 - Stored("money")) << moment;
        EXPECT_EQ(CountNews(BotsAttackType::Shield), shields) << moment;
        EXPECT_EQ(CountNews(BotsAttackType::Attack), 15 - Stored("crown")) << moment;
    }
    EXPECT_GT(News().size(), 9);
}

TEST_F(PlayerUnderAttack, ReadsOfNoLossThatTheServerHasRefused) {
    Start();
    Server.Line().Refuse("batch_update", 1);
    Play("bots Attack");
    Run(3);
    EXPECT_EQ(Stored("crown"), 15);
    Game->Restart(true);
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    EXPECT_THAT(News(), testing::IsEmpty());
}

TEST_F(PlayerUnderAttack, LosesALevelWithItsCrownWheneverTheGameDies) {
    Start(); // with a crown for each level
    for (int moment = 0; moment < 12; ++moment) {
        Server.Line().DelaySeconds = 1;
        Play("bots Attack");
        Run(moment * 0.25);
        Game->Restart(true);
        Server.Line().DelaySeconds = 0;
        ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
        EXPECT_EQ(Get<Features::Kingdom::IUpgradeStorage>().CurrentUpgradesCount().Value(), Stored("crown"))
            << moment;
    }
    EXPECT_LT(Stored("crown"), 15);
}

TEST_F(PlayerUnderAttack, WaitsForNoSecondSaveOfHisBuildings) {
    Start();
    Server.Line().ForgetCalls();
    Play("bots Attack");
    Run(5);
    EXPECT_EQ(Stored("crown"), 14);
    EXPECT_THAT(Server.Line().TakeCalls(),
                testing::Not(testing::Contains(testing::AllOf(testing::StartsWith("storage_single_write"),
                                                              HasSubstr(R"("key":"Upgrade")")))));
}

// Or the next start would bring the same attack once more.
TEST_F(PlayerUnderAttack, LosesNoBuildingBeforeItIsStoredThatTheAttackWasDue) {
    Start(0); // nothing to rob
    Server.Line().Server.SetTable("Bots.Definition", "AttackIntervalMinutes,FirstAttackInterval\n1,1\n");
    ComeBack("2031-05-06 12:01:00");
    Server.Line().DelaySeconds = 1;
    const auto isDueOnABusyLine = [this] {
        if (Get<BackEnd::NakamaPoolRequests>().IsEmpty())
            Get<BackEnd::INakamaService>().Requests().GetGlobalTime();
        return Get<IBotsService>().IsAttackDue();
    };
    std::string calls;
    for (int attack = 0; attack < 10 && !calls.contains("Bot Attack"); ++attack) {
        ASSERT_TRUE(Game->Running().Loop().RunUntil(isDueOnABusyLine, 70));
        Server.Line().TakeCalls();
        Get<IBotsService>().ApplyBotsAttack();
        Run(10);
        calls = fmt::format("{}", fmt::join(Server.Line().TakeCalls(), "\n"));
    }
    EXPECT_LT(calls.find(R"("key":"Bots")"), calls.find("Bot Attack"));
}

TEST_F(PlayerUnderAttack, LosesAShieldBeforeABuilding) {
    Start();
    Server.Line().Server.SetBalance("shields", 1);
    ComeBack("2031-05-06 12:30:00");
    Play("bots Attack");
    Run(6);
    EXPECT_EQ(Stored("shields"), 0);
    EXPECT_EQ(Stored("crown"), 15);
    Play("bots Attack");
    Run(6);
    EXPECT_EQ(Stored("crown"), 14);
    ASSERT_THAT(News(), SizeIs(2));
    EXPECT_EQ(News()[0].AttackType, BotsAttackType::Shield);
    EXPECT_EQ(News()[1].AttackType, BotsAttackType::Attack);
    Game->Restart(true);
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    EXPECT_EQ(std::ranges::count_if(Get<Features::Kingdom::IUpgradeStorage>().Data().ElementUpgradeData,
                                    &Features::Kingdom::BiomeElementUpgradeData::IsBroken),
              1);
}

TEST_F(PlayerUnderAttack, ReadsTheNewsWhenHeComesBack) {
    Start();
    Server.Line().Server.SetBalance("crown", 3); // the daily rewards would come first
    Server.Line().Server.SetTable("Bots.RobberyAttack", "MoneyPercentSteal,Probability\n10,100\n");
    ComeBack("2031-05-07 06:00:00");
    Play("until BotsNewsPanel 20");
    Run(1);
    Play("tap BotsNewsPanel/Window/CloseButton");
    Run(2);
    EXPECT_THAT(SavedBots(), HasSubstr(R"("WasShownInNews":true)"));
}

TEST_F(PlayerUnderAttack, KeepsMostOfWhatHeHasHoweverLongHeIsAway) {
    for (const char* date : {"2031-05-13 18:00:00", "2031-06-05 12:00:00", "2032-05-05 12:00:00"}) {
        Start();
        for (const char* table : {"Bots.Definition", "Bots.RobberyAttack", "Bots.RobberyNoBuilding"})
            Server.Line().Server.SetTable(
                table,
                engine::ReadFile(engine::ContentFolder() / "tables" / (std::string(table) + ".csv")).value());
        ComeBack(date);
        Run(5);
        EXPECT_GE(Stored("money"), 900'000) << date;
        EXPECT_GE(Stored("crown"), 14) << date;
        EXPECT_LE(std::ranges::count_if(Get<Features::Kingdom::IUpgradeStorage>().Data().ElementUpgradeData,
                                        &Features::Kingdom::BiomeElementUpgradeData::IsBroken),
                  1)
            << date;
    }
}

TEST_F(PlayerUnderAttack, FindsACompleteKingdomAsHeLeftItThoughHeWasRobbed) {
    Start();
    Server.Line().Server.SetBalance("shields", 1);
    auto& upgrades = Get<Features::Kingdom::IUpgradeStorage>();
    for (auto& building : upgrades.Data().ElementUpgradeData)
        building.Level = building.MaxLevel;
    upgrades.Save();
    Run(1);
    ComeBack("2031-05-20 12:00:00");
    EXPECT_EQ(Stored("crown"), 15);
    EXPECT_EQ(Stored("shields"), 1);
    EXPECT_LT(Stored("money"), 1'000'000);
}

TEST_F(PlayerUnderAttack, SeesEachBuildingOfTheLastKingdomFallWhileHePlays) {
    Server.Line().Server.SetTable("Main.KingdomsQueue",
                                  "Number,Name,ConfigAddress\n1,Home,kingdom/Kingdom1\n");
    Start(0); // nothing to rob
    auto& buildings = Get<Features::Kingdom::IUpgradeStorage>().Data().ElementUpgradeData;
    for (auto& building : buildings)
        building.Level = building.MaxLevel;
    const auto isRuin = [](const auto& building) { return building.IsBroken; };
    for (int attack = 0; attack < 200 && !std::ranges::all_of(buildings, isRuin); ++attack) {
        Play("bots");
        Run(0.1);
    }
    EXPECT_TRUE(std::ranges::all_of(buildings, isRuin));
}

TEST_F(PlayerUnderAttack, IsLeftAloneWithoutAnInterval) {
    Start();
    Play("table Bots.Definition 720,20"); // as it is
    Server.Line().Server.SetTable("Bots.Definition", "AttackIntervalMinutes,FirstAttackInterval\n0,1\n");
    ComeBack("2031-07-06 12:00:00");
    Run(90);
    EXPECT_TRUE(News().empty());
    EXPECT_TRUE(Log.Has("Invalid bot definition"));
}

TEST_F(PlayerUnderAttack, MeetsTheSameVictimAfterARestart) {
    Start();
    const std::string victim = Get<IFakePlayersService>().FakeEnemyForSteal().Name;
    ComeBack("2031-05-06 12:30:00");
    EXPECT_EQ(Get<IFakePlayersService>().FakeEnemyForSteal().Name, victim);
    for (int draw = 0; draw < 300; ++draw)
        EXPECT_NE(Get<IFakePlayersService>().GetRandomFakeEnemy()->Name, victim);
    EXPECT_THAT(Get<IFakePlayersService>().GetFakeEnemies(100), SizeIs(100)) << "a tournament needs so many";
}

}
