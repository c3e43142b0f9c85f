#include "engine/tasks/RealSeconds.hpp"
#include "engine/tasks/Together.hpp"
#include "support/LogCapture.hpp"

#include <gmock/gmock.h>

#include <thread>

using namespace engine;
using testing::ElementsAre;
using testing::HasSubstr;

namespace {

class Tasks : public testing::Test {
protected:
    const LogCapture Log;
    FrameLoop Loop;
};

Task<int> Answer() { co_return 42; }

TEST_F(Tasks, RunAtOnceUpToTheirFirstRealWait) {
    std::vector<int> steps;
    const auto work = [](std::vector<int>& steps) -> Task<> {
        steps.push_back(co_await Answer());
        co_await NextFrame();
        steps.push_back(2);
    };
    const Task<> task = work(steps);
    EXPECT_THAT(steps, ElementsAre(42));
    Loop.RunFrame();
    EXPECT_TRUE(task.IsFinished());
    EXPECT_THAT(steps, ElementsAre(42, 2));
}

TEST_F(Tasks, GiveTheirResultToEveryoneWhoWaits) {
    const CompletionSource<std::string> source;
    const auto reader = [](Task<std::string> word) -> Task<std::string> { co_return co_await word + "!"; };
    const auto first = reader(source.Wait());
    const auto second = reader(source.Wait());
    EXPECT_TRUE(source.Complete("yes"));
    EXPECT_FALSE(source.Complete("no"));
    EXPECT_EQ(first.Result() + second.Result(), "yes!yes!");
}

TEST_F(Tasks, LogTheirErrorOnlyWhenNobodyWaited) {
    const auto fail = [](const char* what) -> Task<> {
        co_await NextFrame();
        throw std::runtime_error(what);
    };
    const auto forgive = [](Task<> task) -> Task<> {
        try {
            co_await task;
        } catch (const std::runtime_error&) {
        }
    };
    fail("forgotten");
    forgive(fail("awaited"));
    Loop.RunFrame();
    EXPECT_THAT(Log.Errors, ElementsAre(HasSubstr("forgotten")));
}

TEST_F(Tasks, EndWithTheirTokenAtTheNextUpdate) {
    struct Case {
        const char* Name;
        std::function<Task<>(CancellationToken)> Start;
    };
    const CompletionSource<> never;
    const std::vector<Case> cases{
        {"frame", [](CancellationToken token) { return AsTask(AsTask(NextFrame(token))); }},
        {"seconds", [](CancellationToken token) { return AsTask(Seconds(5, token)); }},
        {"condition", [](CancellationToken token) { return AsTask(Until([] { return false; }, token)); }},
        {"source", [&](CancellationToken token) { return AsTask(never.Wait(token)); }},
        {"group", [](CancellationToken token) { return WhenAll(Seconds(1, token), Seconds(2, token)); }},
    };
    for (const Case& each : cases) {
        const CancellationSource source;
        const Task<> task = each.Start(source.Token());
        source.Cancel();
        EXPECT_FALSE(task.IsFinished()) << each.Name;
        Loop.RunFrame();
        EXPECT_TRUE(task.IsCancelled()) << each.Name;
        EXPECT_TRUE(each.Start(source.Token()).IsCancelled()) << each.Name << ", cancelled before";
    }
    EXPECT_THAT(Log.Errors, ElementsAre());
}

TEST_F(Tasks, EndOnceWhenCancelledInTheFrameInWhichTheyBegan) {
    int ended = 0;
    const auto wait = [](int& ended, CancellationToken token) -> Task<> {
        co_await Seconds(0.5);
        co_await WasCancelled(Seconds(0, token));
        ++ended;
    };
    const auto cancel = [](CancellationSource source) -> Task<> {
        co_await Seconds(0.5 + 5e-7); // later, but in the same frame
        source.Cancel();
    };
    const CancellationSource source;
    wait(ended, source.Token());
    cancel(source);
    Loop.Run(1);
    EXPECT_EQ(ended, 1);
}

TEST_F(Tasks, CanSayQuietlyThatAWaitWasCancelled) {
    const CancellationSource source;
    const auto cancelled = WasCancelled(Seconds(1, source.Token()));
    const auto finished = WasCancelled(Seconds(0.1));
    Loop.Run(0.2);
    source.Cancel();
    Loop.RunFrame();
    EXPECT_TRUE(cancelled.Result());
    EXPECT_FALSE(finished.Result());
}

TEST_F(Tasks, WaitForSecondsOfScaledTimeInTheOrderOfTheirEnd) {
    std::vector<int> order;
    const auto wait = [](std::vector<int>& order, double seconds, int name) -> Task<> {
        co_await Seconds(seconds);
        order.push_back(name);
    };
    wait(order, 0.5, 2);
    wait(order, 0.25, 1);
    wait(order, 0.5, 3);
    Loop.SetTimeScale(0);
    Loop.Run(1);
    EXPECT_THAT(order, ElementsAre());
    Loop.SetTimeScale(2);
    Loop.Run(0.25);
    EXPECT_THAT(order, ElementsAre(1, 2, 3));
}

TEST_F(Tasks, CanWaitForRealSecondsWhateverTheScale) {
    for (const double scale : {0, 1, 8}) {
        Loop.SetTimeScale(scale);
        const auto wait = AsTask(RealSeconds(1));
        Loop.Run(0.95);
        EXPECT_FALSE(wait.IsFinished()) << scale;
        Loop.Run(0.05);
        EXPECT_TRUE(wait.IsFinished()) << scale;
    }
}

TEST_F(Tasks, ReachTheFramePointsInTheirOrder) {
    std::vector<std::string> points;
    const auto visit = [](std::vector<std::string>& points, FrameWait wait, const char* name) -> Task<> {
        co_await wait;
        points.push_back(name);
    };
    visit(points, EndOfFrame(), "end");
    visit(points, {FramePoint::LateUpdate, {}}, "late");
    visit(points, NextFrame(), "update");
    Loop.RunFrame(0.02);
    EXPECT_THAT(points, ElementsAre("update", "late", "end"));
}

TEST_F(Tasks, OfAGroupRunOnAfterTheFirstFailure) {
    bool hasOtherEnded = false;
    const auto other = [](bool& hasEnded) -> Task<> {
        co_await Seconds(1);
        hasEnded = true;
    };
    const auto fail = []() -> Task<> {
        co_await NextFrame();
        throw std::runtime_error("broken");
    };
    const Task<> all = WhenAll(other(hasOtherEnded), fail());
    Loop.RunFrame();
    EXPECT_THROW(all.Result(), std::runtime_error);
    Loop.Run(1);
    EXPECT_TRUE(hasOtherEnded);
}

TEST_F(Tasks, ChainWithoutEndOnAnEvenStack) {
    struct Chain {
        static Task<> Link(int& left) {
            co_await FreshStack();
            if (--left > 0)
                Link(left);
        }
    };
    int left = 200'000;
    Chain::Link(left);
    Loop.RunFrame();
    EXPECT_EQ(left, 0);
}

TEST_F(Tasks, PostedFromAnotherThreadRunAtTheUpdate) {
    const CompletionSource<std::thread::id> source;
    std::thread([this, source] {
        Loop.Post([source] { source.Complete(std::this_thread::get_id()); });
    }).join();
    EXPECT_FALSE(source.IsCompleted());
    Loop.RunFrame();
    EXPECT_EQ(source.Wait().Result(), std::this_thread::get_id());
}

TEST_F(Tasks, WaitByTheThousandForAnHour) {
    int resumed = 0;
    const auto wait = [](int& resumed, double seconds) -> Task<> {
        for (;;) {
            co_await Seconds(seconds);
            ++resumed;
        }
    };
    for (int each = 1; each <= 1000; ++each)
        wait(resumed, each);
    Loop.Run(3600);
    int expected = 0;
    for (int each = 1; each <= 1000; ++each)
        expected += 3600 / each;
    EXPECT_NEAR(resumed, expected, 1000);
}

}
