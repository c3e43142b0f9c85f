/*
 * Checks values that change over time: a property that tells its listeners, the text for a
 * duration, a countdown and a tracker of running tasks. The countdown depends on two clocks, the
 * settable current time and the frame loop, and the fixture moves them together unless a test
 * needs them apart. Tasks make progress only while the loop is run, so each expectation holds for
 * an exact point between two runs.
 */
#include "engine/tasks/FrameLoop.hpp"
#include "foundation/tasks/PendingTaskTracker.hpp"
#include "foundation/text/DurationText.hpp"
#include "foundation/values/CurrentTime.hpp"
#include "foundation/values/DateTimeCounter.hpp"

#include <gmock/gmock.h>

using namespace engine;
using namespace Foundation;
using namespace std::chrono_literals;
using testing::ElementsAre;

namespace {

TEST(NotifiedProperty, TellsOfEveryAssignment) {
    NotifiedProperty<int> property;
    std::vector<int> seen;
    const Subscription first = property.OnValueChanged([&](int value) { seen.push_back(value); });
    // Reads the property instead of its argument, so the 50s show that the new value is stored
    // before listeners are called.
    const Subscription second = property.OnValueChanged([&](int) { seen.push_back(property * 10); });
    property.SetValue(5);
    property.SetValue(5);
    property.CleanUp();
    // The value still changes after CleanUp, but nobody hears of it, so seen stays at four
    // entries.
    property.SetValue(6);
    EXPECT_THAT(seen, ElementsAre(5, 50, 5, 50));
    EXPECT_EQ(property.Value(), 6);
}

TEST(DurationText, NamesTheTwoLargestUnits) {
    // Smaller units are cut off, not rounded: 26h 59min is 1d 2h. A second unit of zero is still
    // written, and a negative time reads as 0s.
    const std::vector<std::pair<TimeSpan, std::string>> cases{
        {-5s, "0s"},      {59s, "59s"},           {60s, "1m 0s"},          {12min + 45s, "12m 45s"},
        {3600s, "1h 0m"}, {26h + 59min, "1d 2h"}, {62h + 10min, "2d 14h"},
    };
    for (const auto& [time, text] : cases)
        EXPECT_EQ(DurationText(time), text);
}

class Countdown : public testing::Test {
protected:
    const DateTime Start{2026, 12, 23, 12, 0, 0};
    FrameLoop Loop;
    CancellationSource Source;
    int Completed = 0;
    Subscription Heard;

    void SetUp() override { CurrentTime::Set(Start); }
    Share<DateTimeCounter> Begin(DateTime start, DateTime end) {
        auto counter = Make<DateTimeCounter>(start, end, Source);
        Heard = counter->OnTimerCompleted.Subscribe([this] { ++Completed; });
        return counter;
    }
    // Goes second by second, so that the countdown sees each value of the clock on its way and not
    // one large jump.
    void Pass(int seconds) {
        for (; seconds > 0; --seconds) {
            CurrentTime::Set(CurrentTime::Now() + 1s);
            Loop.Run(1);
        }
    }
};

TEST_F(Countdown, EndsOnceWhenTheClockHasPassedItsEnd) {
    const auto counter = Begin(Start, Start + 3s);
    EXPECT_EQ(counter->Time.Value(), 3s);
    // At exactly the end the remaining time is 0, which does not yet count as passed.
    Pass(3);
    EXPECT_EQ(Completed, 0);
    Pass(3);
    EXPECT_EQ(Completed, 1);
    // The clock is now three seconds past the end, yet the time stayed at -1s: counting stopped
    // with the first value below zero.
    EXPECT_EQ(counter->Time.Value(), -1s);
}

TEST_F(Countdown, EndsAfterHalfASecondWhenItBeginsOutsideItsRange) {
    // The clock stays at Start, ten seconds before the range opens, so only the frame loop can
    // bring this completion.
    Begin(Start + 10s, Start + 20s);
    Loop.Run(0.4);
    EXPECT_EQ(Completed, 0);
    Loop.Run(0.2);
    EXPECT_EQ(Completed, 1);
}

TEST_F(Countdown, CanBeMovedAndCancelsItsCreatorsSource) {
    const auto counter = Begin(Start, Start + 1s);
    counter->Add(1h);
    Pass(5);
    counter->Dispose();
    Pass(1);
    EXPECT_EQ(Completed, 0);
    // Dispose cancels the source it was given, so other work that uses the same source ends too.
    // Completion is not reported.
    EXPECT_TRUE(Source.IsCancelled());
}

TEST(PendingTaskTracker, WorksUntilEveryTaskHasEnded) {
    FrameLoop loop;
    PendingTaskTracker tracker;
    // Ends by throwing after one frame, to show that a cancelled task does not keep the tracker
    // working.
    const auto fail = []() -> Task<> {
        co_await NextFrame();
        throw Cancelled();
    };
    const auto wait = []() -> Task<> { co_await Seconds(1); };
    EXPECT_FALSE(tracker.IsWorking());
    tracker.Add(fail());
    tracker.Add(wait());
    loop.RunFrame();
    EXPECT_TRUE(tracker.IsWorking());
    loop.Run(1);
    EXPECT_FALSE(tracker.IsWorking());
}

}
