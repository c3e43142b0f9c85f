/*
 * Checks a queue that lets one asynchronous action run at a time. Each test action writes its name
 * to a shared list, waits a second of loop time and writes again, while a listener adds a line
 * when the queue becomes idle. The order of that list proves who ran, who was refused or dropped,
 * and when the queue fell silent.
 */
#include "engine/tasks/Together.hpp"
#include "foundation/tasks/SoloThread.hpp"

#include <gmock/gmock.h>

using namespace engine;
using namespace Foundation;
using testing::ElementsAre;

namespace {

class Solo : public testing::Test {
protected:
    FrameLoop Loop;
    std::vector<std::string> Steps;
    Share<SoloThread> Turns = Make<SoloThread>();
    // Uses Turns and Steps, so it must be declared after both. It is then also destroyed before
    // them.
    Subscription Idle = Turns->BecameIdle.Subscribe([this] { Steps.push_back("idle"); });

    SoloAction Action(std::string name) {
        return [this, name](CancellationToken token) { return Run(this, name, token); };
    }
    // Static, with the name taken by value, so the coroutine owns what it needs after the lambda
    // that started it is gone.
    static Task<> Run(Solo* test, std::string name, CancellationToken token) {
        test->Steps.push_back(name);
        co_await Seconds(1, token);
        test->Steps.push_back(name + " ended");
    }
};

TEST_F(Solo, RunsOneActionAfterTheOther) {
    EXPECT_TRUE(Turns->TrySolo(Action("a")));
    // A try does not wait: with an action running, it returns false and the action is dropped for
    // good.
    EXPECT_FALSE(Turns->TrySolo(Action("refused")));
    Turns->ScheduleSolo(Action("b"), {});
    Turns->ScheduleSolo(Action("c"), {});
    Loop.Run(4);
    // Idle is reported once, after the whole queue, and not between two actions.
    EXPECT_THAT(Steps, ElementsAre("a", "a ended", "b", "b ended", "c", "c ended", "idle"));
    EXPECT_FALSE(Turns->IsBusy());
}

TEST_F(Solo, GoesOnAfterAFailedAction) {
    const Task<> failed =
        Turns->ScheduleSolo([](CancellationToken) -> Task<> { throw std::runtime_error("broken"); }, {});
    EXPECT_THROW(failed.Result(), std::runtime_error);
    EXPECT_TRUE(Turns->TrySolo(Action("next")));
}

TEST_F(Solo, EndsTheWaitsOfABrokenSchedule) {
    Turns->TrySolo(Action("a"));
    const Task<> waiting = Turns->ScheduleSolo(Action("dropped"), {});
    Turns->BreakSchedule();
    EXPECT_TRUE(waiting.IsCancelled());
    // The waiting task is cancelled at once, but the running action needs a frame to notice its
    // token. Until then the queue stays busy, and "a ended" is never written.
    EXPECT_TRUE(Turns->IsBusy());
    Loop.RunFrame();
    EXPECT_TRUE(Turns->TrySolo(Action("b")));
    Loop.Run(2);
    EXPECT_THAT(Steps, ElementsAre("a", "idle", "b", "b ended", "idle"));
}

TEST_F(Solo, PassesTurnsOnAnEvenStack) {
    int ran = 0;
    Turns->TrySolo(Action("a"));
    for (int each = 0; each < 100'000; ++each)
        Turns->ScheduleSolo([&ran](CancellationToken) { return ++ran, Task<>(); }, {});
    Loop.Run(1.1);
    EXPECT_EQ(ran, 100'000);
}

}
