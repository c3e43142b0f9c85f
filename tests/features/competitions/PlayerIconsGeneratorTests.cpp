#include "features/competitions/tournament/PlayerIconsGenerator.hpp"

#include "engine/storage/Files.hpp"

#include <gtest/gtest.h>

#include <unistd.h>

using Features::Competitions::PlayerIconsGenerator;

namespace {

// Three pixels by two.
const std::string Picture = "iVBORw0KGgoAAAANSUhEUgAAAAMAAAACCAYAAACddGYaAAAAEUlEQVR42mP4z8DwH4YZkDkAm34L9Q9f"
                            "JiIAAAAASUVORK5CYII=";

class PlayerIcons : public testing::Test {
protected:
    PlayerIcons() { engine::SetDataFolder(_folder); }
    ~PlayerIcons() override {
        engine::SetDataFolder({});
        std::filesystem::remove_all(_folder);
    }

private:
    const std::string _folder = testing::TempDir() + "cardkeep-icons-" + std::to_string(getpid());
};

TEST_F(PlayerIcons, ComeBackAfterTheyAreSaved) {
    PlayerIconsGenerator icons("PlayerIcons");
    icons.Add("Ada", Picture);
    icons.Add("Ada", "a later one doesn't count");
    EXPECT_FALSE(PlayerIconsGenerator("PlayerIcons").Get("Ada"));
    icons.Save();
    const auto icon = PlayerIconsGenerator("PlayerIcons").Get("Ada");
    ASSERT_TRUE(icon);
    EXPECT_EQ(icon->Size, engine::Vector2(3, 2));
    EXPECT_FALSE(PlayerIconsGenerator("PlayerIcons").Get("Bo"));
}

TEST_F(PlayerIcons, AreRefusedWhenTheyAreNoPicture) {
    PlayerIconsGenerator icons("PlayerIcons");
    icons.Add("Ada", "no picture!");
    icons.Add("Bo", "AAAA");
    EXPECT_THROW(icons.Get("Ada"), std::invalid_argument);
    EXPECT_THROW(icons.Get("Bo"), std::runtime_error);
}

}
