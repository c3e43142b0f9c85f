#include "engine/base/DebugLog.hpp"
#include "engine/storage/Files.hpp"
#include "game/ProjectInstaller.hpp"
#include "tools/simulator/run/SimulatedPlay.hpp"

#include <gmock/gmock.h>

#include <unistd.h>

// Outages, lost answers and refusals at random moments: no step may wait for ever, and no coin may get lost.
TEST(Simulation, PlaysThousandsOfHandsThatAddUp) {
    const std::filesystem::path folder = testing::TempDir() + "simulation-" + std::to_string(getpid());
    engine::SetContentFolder(PROJECT_FOLDER "/content");
    engine::SetDataFolder(folder);
    engine::DebugLog::SetConsole(false);
    Cardkeep::AddGameContent();
    Tools::SimulatedPlay play({.Seed = SEED, .StartEnergy = HANDS, .Days = DAYS});
    EXPECT_NO_THROW(play.Run());
    EXPECT_NO_THROW(play.CheckBooks());
    EXPECT_GE(play.Hands(), HANDS);
    EXPECT_GE(play.Troubles(), HANDS / 1400);
    EXPECT_EQ(play.Days().size(), std::size_t(DAYS));
    if (DAYS > 0)
        EXPECT_GT(play.Days().back().Kingdom, play.Days().front().Kingdom) << "a month leads on";
    std::filesystem::remove_all(folder);
}
