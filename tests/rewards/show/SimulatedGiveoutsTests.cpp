/*
 * Lets a simulator play while rewards are claimed and the game is restarted at random moments,
 * then checks that the stored fold currency grew by one payout per claim. Claims are numbered from
 * 0; those below FirstUnsure have been repeated after a restart, the others may have been lost
 * with the last run. PlayAWhile is called until enough hands are counted, and the test repeats the
 * last claims itself before it pays out the rest.
 */
#include "rewards/show/GiveoutGame.hpp"

#include "engine/ui/Button.hpp"
#include "features/progression/IQuestService.hpp"
#include "publisher/LocalPublisherSdk.hpp"
#include "tools/api/IGameSimulator.hpp"
#include "tools/simulator/GameSimulatorConfig.hpp"
#include "ui/panels/IPanelService.hpp"

using namespace engine;
using Features::Progression::QuestType;

namespace {

// The game plays by itself, is killed at random moments, and features claim again what they don't find saved.
//     HANDS=20000 SEED=2 build/test/tests/simulated_giveouts_tests
class SimulatedGiveouts : public GiveoutGame {
protected:
    // The number is part of the source, which makes a repeated claim the same as the first and not
    // another one.
    void Claim(int claim) { Giveout().AddReward(AllKinds(), {"Calendar", "null", std::to_string(claim)}); }
    // Ends with the kill.
    void PlayAWhile() {
        Get<Publisher::LocalPublisherSdk>().SetRemoteValue("debug_enabled", 1);
        const Subscription hands = Get<Features::Progression::IQuestService>().QuestUpdate().Subscribe(
            [this](QuestType type, int) { Hands += type == QuestType::BlackJackCard; });
        for (int claim = FirstUnsure; claim < Claims; ++claim)
            Claim(claim);
        // With 5 claims so far and 2 made below, the next run repeats claims 5 and 6 only.
        FirstUnsure = Claims;
        Get<Tools::IGameSimulator>().Simulate();
        for (int frames = Chance.Integer(1, 600); frames > 0; --frames) {
            if (Chance.Integer(0, 100) == 0)
                Claim(Claims++);
            Loop().RunFrame();
        }
        Game->Restart(true);
        FoldEvent = Get<Rewards::Wallet>().BeginFoldEvent();
        TapUntilTheTableWaits();
    }
    // The chests of the last run want to be opened.
    void TapUntilTheTableWaits() {
        using namespace Features::BlackJack;
        const auto isWaiting = [this] {
            return IsIn<BlackJackGameLoopState>() && Table<IDeckClickController>().IsCanBePressed();
        };
        // Several chests may keep the table waiting, so a button is tapped after each second
        // without success.
        for (int second = 0; second < 1000 && !Loop().RunUntil(isWaiting, 1); ++second)
            if (const auto chests = Get<Ui::IPanelService>().GetPanel(Global::PanelName::ChestGiverPanel))
                chests->Holder().GetInChildren<Button>()->Click();
        ASSERT_TRUE(isWaiting());
    }

    std::shared_ptr<void> FoldEvent; // until it goes, swords are worth something
    int Hands = 0;
    int Claims = 0;
    int FirstUnsure = 0;
    Random Chance{std::uint64_t(NumberFromOutside("SEED", 1))};
};

TEST_F(SimulatedGiveouts, PayEachRewardOnce) {
    Config<Tools::GameSimulatorConfig>::Change([](auto& config) { config.StartEnergy = 1'000'000; });
    Start();
    FoldEvent = Get<Rewards::Wallet>().BeginFoldEvent();
    const std::int64_t before = Stored("fold_currency");
    while (Hands < NumberFromOutside("HANDS", 1000) && !HasFailure())
        PlayAWhile();
    for (int claim = FirstUnsure; claim < Claims; ++claim)
        Claim(claim);
    const Task<> rest = Giveout().PlayRewardsGiveout();
    ASSERT_TRUE(Loop().RunUntil([&rest] { return rest.IsFinished(); }, 1000));
    EXPECT_EQ(Stored("fold_currency") - before, Claims * SumOfAllKinds()["fold_currency"]);
    // With hardly any claims the sums would agree without telling much.
    EXPECT_GT(Claims, 3);
}

}
