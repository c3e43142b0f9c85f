#include "TableScreen.hpp"

#include "engine/drawing/Text.hpp"
#include "engine/particles/ParticleSystem.hpp"
#include "features/blackjack/IBlackJackTable.hpp"
#include "features/blackjack/IResourceViewForEffectsComponent.hpp"
#include "features/blackjack/energy/IEnergyService.hpp"

using namespace Features::BlackJack;
using namespace engine;
using namespace std::chrono_literals;
using testing::EndsWith;
using testing::StartsWith;

class Bars : public TableScreen {
protected:
    float FillAt(int score) {
        Table<ScoreCounter>().Set(score);
        Run(0.3);
        return Object("ScoreBar").GetInChildren<Actor>()->Holder().Find("Fill")->Rect()->SizeDelta().x;
    }
    float SizeOfMark(int number) {
        return Object("Mark" + std::to_string(number)).Find("Text")->GetTransform().LocalScale().x;
    }
    using Actor = Foundation::Actor;
};

TEST_F(Bars, FillWithTheHandAndEmptyWhenItPasses21) {
    const float atSixteen = FillAt(16);
    EXPECT_GT(atSixteen, 0);
    EXPECT_FLOAT_EQ(FillAt(8), atSixteen / 2);
    EXPECT_GT(FillAt(21), FillAt(17));
    EXPECT_FLOAT_EQ(FillAt(22), 0);
    Table<ScoreCounter>().Set(19);
    EXPECT_FLOAT_EQ(FillAt(0), 0) << "also while it grows";
}

TEST_F(Bars, MarkTheValuesThatTheHandHasReached) {
    FillAt(18);
    Run(0.2);
    FillAt(21);
    Run(0.2);
    EXPECT_FLOAT_EQ(SizeOfMark(18), 1.3f);
    EXPECT_FLOAT_EQ(SizeOfMark(21), 1.3f);
    EXPECT_FLOAT_EQ(SizeOfMark(19), 1);
    Table<IBlackJackTable>().ResetRewardViews();
    Run(0.3);
    EXPECT_FLOAT_EQ(SizeOfMark(21), 1);
}

TEST_F(Bars, TellTheHandsValueAndKeepItWhileItFades) {
    Table<ScoreCounter>().Set(17);
    Run(0.3);
    EXPECT_EQ(WordsOf("ScoreText"), "17");
    SceneObject& score = Object("ScoreText");
    Table<ScoreCounter>().Set(0);
    Run(0.05);
    EXPECT_EQ(score.Get<Text>()->GetText(), "17");
    Run(0.1);
    EXPECT_FLOAT_EQ(score.Get<Text>()->Alpha(), 0);
}

TEST_F(Bars, ShowLessEnergyAtOnceAndCountMoreUp) {
    auto& energy = Get<Rewards::Wallet>().Energy;
    energy.Update(35, 0);
    EXPECT_EQ(WordsOf("EnergyText"), "35/50");
    energy.Update(45, 35);
    Run(0.2);
    EXPECT_NE(WordsOf("EnergyText"), "35/50");
    EXPECT_NE(WordsOf("EnergyText"), "45/50");
    Run(0.5);
    EXPECT_EQ(WordsOf("EnergyText"), "45/50");
}

TEST_F(Bars, CountTheRefillDownToZeroAndNoFurther) {
    auto& countdowns = Table<IEnergyService>().DateTimeCounter();
    const DateTime now(2030, 1, 1);
    const auto countdown = Make<Foundation::DateTimeCounter>(now, now + 2h, CancellationSource());
    countdowns.SetValue(countdown);
    countdown->Time.SetValue(1h + 5min + 9s);
    EXPECT_THAT(WordsOf("Countdown"), StartsWith("+5 energy"));
    EXPECT_THAT(WordsOf("Countdown"), EndsWith("01:05:09"));
    countdown->Time.SetValue(-3s);
    EXPECT_THAT(WordsOf("Countdown"), EndsWith("00:00:00"));
    countdowns.SetValue(nullptr);
    EXPECT_EQ(WordsOf("Countdown"), "");
}

TEST_F(Bars, JumpWithTheFirstIconThatLandsAndThenWithEveryThird) {
    auto& purse = *Object("CommonPanel").GetInChildren<IResourceViewForEffectsComponent>();
    auto& sparkles = *purse.Target().GetInChildren<ParticleSystem>();
    std::string jumps;
    for (int icon = 0; icon < 7; ++icon) {
        purse.Play();
        jumps += sparkles.IsPlaying() ? "!" : ".";
        sparkles.Finish();
    }
    EXPECT_EQ(jumps, "!..!..!");
}
