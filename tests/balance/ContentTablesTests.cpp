#include "balance/BalanceParser.hpp"
#include "engine/storage/Files.hpp"
#include "features/blackjack/decks/DecksInstaller.hpp"
#include "features/plinko/rules/PlinkoTables.hpp"
#include "game/ProjectInstaller.hpp"
#include "support/BadCells.hpp"
#include "support/LogCapture.hpp"
#include "tools/odds/ContentBalance.hpp"

#include <fmt/format.h>
#include <gmock/gmock.h>

#include <ranges>
#include <set>

using testing::IsEmpty;

namespace {

// Texts that a player reads, and names that nothing else mentions, may be any.
bool IsFree(const std::string& table, const std::string& column) {
    static const std::set<std::string> texts{"AdditionalText", "Card_description", "Card_name", "Description",
                                             "Name"};
    static const std::set<std::string> names{"BoosterBigDealMania.Definition ID",
                                             "BoosterBuildersRush.Definition ID",
                                             "BoosterGoldenMadness.Definition ID",
                                             "BoosterStampsFestival.Definition ID",
                                             "Main.BundleRewards ID",
                                             "Shop.ShopOffersTop ID",
                                             "Shop.ShopSections ID",
                                             "Tournament.BotsConfiguration Type",
                                             "Tournament.TournamentType TournamentType"};
    return texts.contains(column) || names.contains(table + " " + column);
}

class ContentTables : public testing::Test {
protected:
    ContentTables() {
        Cardkeep::AddGameContent();
        Cardkeep::InstallProject(*_scope);
        Features::BlackJack::InstallDecks(*_scope);
    }

private:
    const engine::OpenScope _scope = engine::Scope::OpenRoot("Test");
};

TEST_F(ContentTables, AreReadByTheFeaturesThatAddThem) {
    const LogCapture log;
    Tools::ContentBalance content;
    for (const std::string& name : Balance::BalanceTables::Names())
        EXPECT_TRUE(content.Get<Foundation::GoogleSheetsDataContainer>(name)) << name;
    EXPECT_THAT(log.Errors, IsEmpty());
    EXPECT_THAT(log.Warnings, IsEmpty()) << "no cell names what its column doesn't know";
}

TEST_F(ContentTables, OfANewTournamentsPrizesNeedNoCode) {
    EXPECT_TRUE(Balance::BalanceTables::Find("Tournament.TournamentReward_Summer"));
    EXPECT_FALSE(Balance::BalanceTables::Find("Tournament.Summer"));
}

TEST_F(ContentTables, StandInForTheServersWhereItHasNone) {
    const LogCapture log;
    Balance::BalanceParser parser(1);
    parser.Initialize(R"({"resultData": {"Versions.Versions2": [{"VersionNumber": 1}]}})");
    const std::vector<std::string> names = Balance::BalanceTables::Names();
    EXPECT_EQ(log.Errors.size(), names.size());
    for (const std::string& name : names)
        EXPECT_TRUE(parser.Get(name, [](const auto&) { return true; })) << name;
    EXPECT_EQ(log.Errors.size(), names.size());
    EXPECT_THAT(log.Warnings, IsEmpty());
}

TEST_F(ContentTables, HaveACellForEachColumn) {
    for (const auto& file :
         std::filesystem::recursive_directory_iterator(engine::ContentFolder() / "tables")) {
        if (file.is_directory())
            continue;
        const auto rows = GameServers::ParseCsv(engine::ReadFile(file.path()).value());
        ASSERT_FALSE(rows.empty()) << file.path().filename();
        for (const auto& row : rows)
            EXPECT_EQ(row.size(), rows[0].size()) << file.path().filename() << ": " << row[0];
    }
}

// The least that one of these tables gives; a list of amounts begins with the lowest.
std::int64_t LeastCoins(const GameServers::Table& gifts) {
    std::int64_t least = std::numeric_limits<std::int64_t>::max();
    for (const auto& row : gifts)
        for (std::size_t cell = 0; cell + 1 < row.size(); ++cell)
            if (row[cell] == "Money" && std::isdigit(row[cell + 1][0]))
                least = std::min<std::int64_t>(least, std::stoll(row[cell + 1]));
    return least;
}

TEST_F(ContentTables, GiveCoinsThatAreWorthSomethingInEachKingdom) {
    const GameServers::Tables tables = GameServers::ReadTables(engine::ContentFolder() / "tables");
    std::map<std::string, std::int64_t> cheapest; // building, by kingdom
    for (const auto& row : tables.at("BuildMeta.KingdomsUpgardes") | std::views::drop(1))
        cheapest.try_emplace(row[0], std::stoll(row[2]));
    const std::pair<const char*, const char*> scales[]{{"Achievements.Progress", "Game"},
                                                       {"Achievements.Quests", "Game"},
                                                       {"Battler.RewardsLevelComplete", "Game"},
                                                       {"DailyRewards.RewardsDefinition", "Game"},
                                                       {"EventBarTable.Rewards", "Game"},
                                                       {"KingdomBoom.RewardBundles", "Game"},
                                                       {"MagicNumberEvent.MagicNumberRewards", "Game"},
                                                       {"Plinko.BoostRewardType", "Game"},
                                                       {"Plinko.PlinkoProgressRewards", "Game"},
                                                       {"RewardPacks.Packs", "Game"},
                                                       {"Tournament.TournamentProgressType", "Game"},
                                                       {"Chest.Chest_Values", "Chest"}};
    for (const auto& [gifts, scale] : scales)
        for (const auto& row : tables.at(std::string("CoefficientBalance.") + scale) | std::views::drop(1))
            if (const auto price = cheapest.find(row[0]); price != cheapest.end())
                EXPECT_GE(double(LeastCoins(tables.at(gifts))) * std::stod(row[1]),
                          0.05 * double(price->second))
                    << gifts << " in kingdom " << row[0];
}

// A ball from the side hits the bumper below twice, and every second prize of that is balls.
TEST_F(ContentTables, LetNoBallWinMoreThanHalfAnotherOne) {
    using namespace Features::Plinko;
    Tools::ContentBalance content;
    const auto& bumpers = *content.Get<PlinkoBoostContainer>(PlinkoBoostContainer::TableName);
    for (const auto& prize :
         content.Get<PlinkoBoostRewardContainer>(PlinkoBoostRewardContainer::TableName)->Rows())
        if (prize.BoostRewardType == Rewards::MainRewardType::EventCurrency)
            for (const auto bumper : {PlinkoBoostType::R_Boost, PlinkoBoostType::L_Boost})
                EXPECT_LE(2 * std::ranges::max(prize.RewardsAmount),
                          bumpers.Get(prize.PlinkoType, bumper).CountActivation);
}

// With its table, row and column, or by those who name it and no longer find it.
//     CELLS=all build/play/tests/content_tables_tests
TEST_F(ContentTables, TellOfEachBadCell) {
    GameServers::Tables tables = GameServers::ReadTables(engine::ContentFolder() / "tables");
    for (const BadCell& bad : BadCells(tables, 100)) {
        if (bad.Text == "-1") // can be read, and whoever uses the number copes with it
            continue;
        GameServers::Table& table = tables.at(bad.TableName);
        const std::string column = table[0][bad.Column];
        const std::string before = std::exchange(table[bad.Row][bad.Column], bad.Text);
        const LogCapture log;
        Balance::BalanceParser parser(1);
        parser.Initialize(GameServers::BalanceDocument(tables));
        parser.Get(bad.TableName, [](const auto&) { return true; });
        EXPECT_TRUE(log.Has(fmt::format("{}, row {}, {}", bad.TableName, bad.Row, column)) ||
                    log.Has(fmt::format(" \"{}\"", before)) || IsFree(bad.TableName, column))
            << fmt::format("{}, row {}, {}: \"{}\" became \"{}\"", bad.TableName, bad.Row, column, before,
                           bad.Text);
        table[bad.Row][bad.Column] = before;
    }
}

}
