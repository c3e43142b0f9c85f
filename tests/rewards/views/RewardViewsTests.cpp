/*
 * Spawns reward views through the game's factory and checks their texts, sizes and glow, and what
 * comes back when there is no view. Two rows are added to the view table before the game starts,
 * and the id given to Show picks one of them. The last test runs a value counter by itself.
 */
#include "engine/templates/Templates.hpp"
#include "rewards/IGlobalRewardsViewFactory.hpp"
#include "rewards/views/GlobalRewardsViewContainer.hpp"
#include "rewards/views/RewardValueCounterMonoComponent.hpp"
#include "rewards/views/RewardViewMonoComponent.hpp"
#include "support/WholeGame.hpp"

using namespace Rewards;
using engine::Vector3;

namespace {

class RewardViews : public WholeGame {
protected:
    RewardViews() {
        // A row gives the id, the scale, whether there is a glow, and the glow's scale.
        Play("table RewardView.Views Tall,2,TRUE,1.5");
        Play("table RewardView.Views Plain,0.5,-,");
        EXPECT_TRUE(RunTo(Boot::GlobalState::LoadBlackJackState));
    }
    engine::SceneObject& Root() {
        auto& world = Game->Running().GetWorld();
        return world.CreateRect("Place", world.Root());
    }
    engine::Ref<RewardViewMonoComponent> Show(const SharedReward& reward, const std::string& id = "") {
        return Get<IGlobalRewardsViewFactory>().Spawn(reward, Root(), id);
    }
};

template <class Reward>
SharedReward Of(int amount) {
    return std::make_shared<Reward>(amount);
}

TEST_F(RewardViews, TellHowMuchThereIs) {
    auto booster = std::make_shared<BoosterReward>();
    // The 30 seconds beyond the 90 minutes check that a begun minute is not rounded up.
    booster->Time = std::chrono::minutes(90) + std::chrono::seconds(30);
    // The same 1500 is shortened for money and written out for energy.
    const std::vector<std::pair<SharedReward, std::string>> cases{
        {Of<MoneyReward>(1500), "1.5K"}, {Of<BlackJackReward>(40), "40"}, {Of<EnergyReward>(1500), "1 500"},
        {Of<FoldReward>(12), "12"},      {Of<EventReward>(25), "25"},     {booster, "90 min"}};
    for (const auto& [reward, count] : cases)
        EXPECT_EQ(Show(reward)->Text()->GetText(), count) << reward->Class().Name;
}

TEST_F(RewardViews, HaveTheSizeAndGlowOfTheirTable) {
    const auto tall = Show(Of<MoneyReward>(1), "Tall");
    EXPECT_EQ(tall->GetTransform().LocalScale(), Vector3::All(2));
    EXPECT_EQ(tall->Holder().Children().front()->GetTransform().LocalScale(), Vector3::All(1.5f));
    const auto plain = Show(Of<MoneyReward>(1), "Plain");
    EXPECT_EQ(plain->GetTransform().LocalScale(), Vector3::All(0.5f));
    // The glow is the one child that Plain lacks.
    EXPECT_EQ(plain->Holder().Children().size() + 1, tall->Holder().Children().size());
    EXPECT_EQ(Show(Of<MoneyReward>(1), "unknown")->GetTransform().LocalScale(), Vector3::One());
}

TEST_F(RewardViews, AreNotThereForWhatOffersDoNotHave) {
    // What was logged during the start must not count among the three errors.
    Log.Errors.clear();
    for (const SharedReward& reward : {Of<CrownReward>(1), Of<ShieldsReward>(1), SharedReward()})
        EXPECT_FALSE(Show(reward));
    EXPECT_EQ(Log.Errors.size(), 3u);
}

TEST_F(RewardViews, CountUpToExactlyTheTarget) {
    engine::SceneObject& place = Root();
    auto& counter =
        engine::TemplateHandle("rewards/ValueCounter").Instantiate<RewardValueCounterMonoComponent>(place);
    const auto shown = [&] { return place.GetInChildren<engine::Text>()->GetText(); };
    // An unsigned 32-bit count would wrap at 4 294 967 296.
    const std::int64_t beyond32Bits = 5'000'000'000;
    const auto count = counter.StartValueEnumerator(beyond32Bits - 10, beyond32Bits, 1, {});
    Run(0.5);
    // Comparing texts works here because these numbers have 13 characters each, with the spaces in
    // the same places.
    EXPECT_GT(shown(), "4 999 999 990");
    EXPECT_LT(shown(), "5 000 000 000");
    // 0.5 + 0.6 seconds go just past the one second the count takes.
    Run(0.6);
    EXPECT_TRUE(count.IsFinished());
    EXPECT_EQ(shown(), "5 000 000 000");
}

}
