#include "support/WholeGame.hpp"

using namespace testing;

namespace {

class SoundsOfPlay : public WholeGame {
protected:
    SoundsOfPlay() {
        Play("tutorial off");
        EXPECT_TRUE(RunTo(Boot::GlobalState::LoadBlackJackState));
        Run(3);
    }
    // Until it begins; more than the patience when it doesn't.
    double SecondsUntil(const std::string& sound) {
        constexpr double patience = 5;
        auto& loop = Game->Running().Loop();
        const double before = loop.Time();
        loop.RunUntil([&] { return std::ranges::count(Heard(), sound) > 0; }, patience);
        return loop.Time() - before;
    }
};

TEST_F(SoundsOfPlay, ACardIsHeardWhenItLeavesAndAgainWhenItLands) {
    Play("press DeckView");
    EXPECT_THAT(Heard(), Contains("ui/tap"));
    EXPECT_LT(SecondsUntil("cards/deal"), 0.05);
    EXPECT_NEAR(SecondsUntil("cards/land"), 0.35, 0.03);
}

TEST_F(SoundsOfPlay, AWindowIsHeardWhenItAppearsAndWhenItGoes) {
    Play("panel SettingsPanel");
    EXPECT_LT(SecondsUntil("ui/open"), 1);
    Run(2);
    EXPECT_THAT(Heard(), Not(Contains("ui/open")));
    Play("tap SettingsPanel/Window/CloseButton");
    EXPECT_LT(SecondsUntil("ui/close"), 0.1);
}

TEST_F(SoundsOfPlay, TheBetIsHeardAsItMultipliesTheLoot) {
    Play("server wallet energy 900");
    Game->Restart(false);
    ASSERT_TRUE(RunTo(Boot::GlobalState::LoadBlackJackState));
    Run(3);
    Play("tap BetButton");
    Play("jacks");
    Play("tap DeckView");
    ASSERT_TRUE(RunTo(Boot::GlobalState::LoadBiomeAttack));
    Run(3);
    Play("tap Targets/Target");
    EXPECT_LT(SecondsUntil("raid/explosion"), 3);
    EXPECT_LT(SecondsUntil("coins/count"), 3); // what was won
    EXPECT_LT(SecondsUntil("ui/step"), 1);     // the bet jumps onto it
    Run(0.4);
    EXPECT_THAT(Heard(), Not(Contains("coins/count")));
    EXPECT_LT(SecondsUntil("coins/count"), 0.2);
}

}
