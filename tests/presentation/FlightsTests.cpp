#include "PresentationFixture.hpp"
#include "engine/animation/Motions.hpp"
#include "engine/drawing/Sprites.hpp"
#include "presentation/flights/EventElementsMonoComponent.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"

using namespace Presentation;
using namespace engine;

namespace {

class FlightsTest : public PresentationTest {
protected:
    IFlyingEffectsService& Flights() { return Get<IFlyingEffectsService>(); }
    Task<> Fly(RectTransform& to, std::int64_t value = 100, Landing landing = Landing::Pumps) {
        return Flights().PlayBoilingFlyingElements(Start, to, Sprites::Get("icons/coin"), value, landing);
    }
    std::vector<FlyingElementsMonoComponent*> Flying() {
        return Canvas.UIRoot().GetAllInChildren<FlyingElementsMonoComponent>();
    }
    std::size_t ActiveCount() {
        return std::size_t(std::ranges::count_if(World->Root().GetAllInChildren<FlyingPoolableEffect>(),
                                                 [](const auto* item) { return item->Holder().IsActive(); }));
    }

    RectTransform& Start = Place("Start", {0, 0});
    RectTransform& Counter = Place("Counter", {-300, 800});
};

TEST_F(FlightsTest, SendMoreIconsForMoreRewardUpToALimit) {
    for (const auto& [value, count] : std::vector<std::pair<std::int64_t, std::size_t>>{
             {-1, 1}, {0, 1}, {1, 1}, {3, 6}, {10, 20}, {1000, 20}}) {
        Fly(Counter, value);
        EXPECT_EQ(Flying().back()->IconCount(), count) << value;
    }
}

TEST_F(FlightsTest, EndWithTheFirstLandingAndLeaveTheCounterAsItWas) {
    Counter.SetLocalScale(Vector3::All(0.8f));
    const Task<> first = Fly(Counter);
    Loop.Run(0.3);
    const Task<> second = Fly(Counter);
    ASSERT_TRUE(Loop.RunUntil([&] { return first.IsFinished(); }, 2));
    EXPECT_FALSE(second.IsFinished());
    float largest = 0;
    for (int frame = 0; frame < 180; ++frame) {
        Loop.RunFrame();
        largest = std::max(largest, Counter.LocalScale().x);
    }
    EXPECT_GT(largest, 0.85f);
    EXPECT_LT(largest, 1);
    EXPECT_NEAR(Counter.LocalScale().x, 0.8f, 1e-4);
    EXPECT_TRUE(Flying().empty());
}

TEST_F(FlightsTest, LeaveACounterAloneThatGrowsWhileTheyLand) {
    Counter.SetLocalScale(Vector3::All(0.2f));
    const Task<> first = Fly(Counter);
    ASSERT_TRUE(Loop.RunUntil([&] { return first.IsFinished(); }, 2));
    ScaleTo(Counter, 1, 0.3);
    Loop.Run(3);
    EXPECT_EQ(Counter.LocalScale(), Vector3::One());
    Counter.SetLocalScale(Vector3::All(2));
    Fly(Counter);
    Loop.Run(3);
    EXPECT_EQ(Counter.LocalScale(), Vector3::All(2));
}

TEST_F(FlightsTest, LetTheCounterRestWhenAskedTo) {
    Fly(Counter, 5, Landing::Quiet);
    for (int frame = 0; frame < 120; ++frame) {
        Loop.RunFrame();
        ASSERT_EQ(Counter.LocalScale(), Vector3::One());
    }
}

TEST_F(FlightsTest, EndAlsoWhenTheirTargetOrTheCanvasIsGone) {
    const Task<> toCounter = Fly(Counter);
    const Task<> withoutIcon = Flights().PlayBoilingFlyingElementsPlinko(Start, Start, nullptr, 3, {});
    Loop.Run(0.4);
    Counter.Holder().Destroy();
    Loop.Run(3);
    EXPECT_TRUE(toCounter.IsFinished() && !toCounter.HasFailed());
    EXPECT_TRUE(withoutIcon.IsFinished() && !withoutIcon.HasFailed());
    EXPECT_TRUE(Flying().empty());
    EXPECT_TRUE(Flights().PlayBoilingFlyingElements(Start, nullptr, nullptr, 5).IsFinished());
    const Task<> onHiddenCanvas = Fly(Start);
    Canvas.UIRoot().SetActive(false);
    Loop.Run(3);
    EXPECT_TRUE(onHiddenCanvas.IsFinished());
}

class CounterDouble final : public Object, public ICrownsCounter {
public:
    explicit CounterDouble(RectTransform& icon) : _icon(icon) {}
    Transform& FlyEffectRoot() override { return _icon; }
    Transform& Icon() override { return _icon; }

private:
    RectTransform& _icon;
};

TEST_F(FlightsTest, BringACrownToItsCounterAtTheSpeedOfTheGame) {
    Flights().Initialize({});
    EXPECT_TRUE(Flights().LevelEffect().Play({}, {}).IsFinished()); // without a counter nothing flies
    const auto counter = Make<CounterDouble>(Counter);
    Flights().LevelEffect().SetCounter(counter);
    Pace::Current().SetSpeed(2);
    const Task<> flight = Flights().LevelEffect().Play({}, {});
    Loop.Run(0.35);
    EXPECT_EQ(ActiveCount(), 1u);
    Loop.Run(0.1);
    EXPECT_EQ(ActiveCount(), 0u);
    EXPECT_FALSE(flight.IsFinished());
    Loop.Run(0.2);
    EXPECT_TRUE(flight.IsFinished());
    EXPECT_EQ(Counter.LocalScale(), Vector3::One());
}

TEST_F(FlightsTest, PutEventCardsBackHoweverTheirFlightEnds) {
    EXPECT_FALSE(Flights().EventCardEffect());
    Subscription event = Flights().AddEventCardEffectService(TemplateHandle("presentation/FlyingCrown"),
                                                             Sprites::Get("icons/heart"));
    EventCardFlyingEffect& cards = *Flights().EventCardEffect();
    const CancellationSource source;
    int arrived = 0;
    const auto fly = [&](CancellationToken token) {
        return cards.PlayMoveToPanel(
            {}, {3, 3, 0}, 0.65f, [&] { ++arrived; }, token);
    };
    const std::vector<Task<>> flights{fly({}), fly(source.Token())};
    Loop.Run(0.2);
    EXPECT_TRUE(cards.IsPlaying());
    source.Cancel();
    Loop.Run(0.1);
    EXPECT_TRUE(flights[1].IsCancelled());
    EXPECT_EQ(ActiveCount(), 1u);
    Loop.Run(0.5);
    EXPECT_EQ(arrived, 1);
    EXPECT_FALSE(cards.IsPlaying());

    fly({});
    cards.RemoveAll();
    EXPECT_EQ(ActiveCount(), 0u);
    fly({}); // takes the same card; the ended flight must not take it away
    Loop.Run(0.3);
    EXPECT_EQ(ActiveCount(), 1u);
    event.End();
    EXPECT_FALSE(Flights().EventCardEffect());
    Loop.Run(1);
    EXPECT_EQ(arrived, 1);
}

TEST_F(FlightsTest, CarryALargeWinToItsEvent) {
    for (const int count : {1, 5}) {
        SCOPED_TRACE(count);
        const Ref<EventElementsMonoComponent> flight =
            TemplateHandle("presentation/EventFlight")
                .Instantiate<EventElementsMonoComponent>(Canvas.UIRoot(), &*Scope);
        int landed = 0;
        const Task<> arriving =
            flight->Play(Start, Counter, Sprites::Get("icons/heart"), count, [&landed] { ++landed; });
        ASSERT_TRUE(Loop.RunUntil([&] { return arriving.IsFinished(); }, 2));
        EXPECT_GE(landed, 1);
        Loop.Run(1.4);
        EXPECT_EQ(landed, count);
        Loop.Run(0.3);
        EXPECT_FALSE(flight);
    }
}

}
