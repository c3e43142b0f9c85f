#include "balance/BalanceTables.hpp"
#include "engine/storage/Files.hpp"
#include "features/blackjack/decks/DecksInstaller.hpp"
#include "game/ProjectInstaller.hpp"
#include "gameserver/BalanceTables.hpp"
#include "support/LogCapture.hpp"
#include "tools/odds/ContentBalance.hpp"

#include <gmock/gmock.h>

using testing::IsEmpty;

namespace {

TEST(ContentTables, AreReadByTheFeaturesThatAddThem) {
    const auto scope = engine::Scope::OpenRoot("Test");
    Cardkeep::InstallProject(*scope);
    Features::BlackJack::InstallDecks(*scope);
    const LogCapture log;
    Tools::ContentBalance content;
    for (const std::string& name : Balance::BalanceTables::Names())
        EXPECT_TRUE(content.Get<Foundation::GoogleSheetsDataContainer>(name)) << name;
    EXPECT_THAT(log.Errors, IsEmpty());
    EXPECT_THAT(log.Warnings, IsEmpty()) << "no cell names what its column doesn't know";
}

TEST(ContentTables, HaveACellForEachColumn) {
    for (const auto& file : std::filesystem::directory_iterator(engine::ContentFolder() / "tables")) {
        const auto rows = GameServers::ParseCsv(engine::ReadFile(file.path()).value());
        ASSERT_FALSE(rows.empty()) << file.path().filename();
        for (const auto& row : rows)
            EXPECT_EQ(row.size(), rows[0].size()) << file.path().filename() << ": " << row[0];
    }
}

}
