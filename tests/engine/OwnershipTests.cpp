#include "engine/base/AtEnd.hpp"
#include "engine/base/Ref.hpp"
#include "engine/scopes/Inject.hpp"
#include "engine/tasks/Together.hpp"
#include "support/LogCapture.hpp"

#include <gmock/gmock.h>

using namespace engine;
using testing::ElementsAre;

namespace {

class Ownership : public testing::Test {
protected:
    FrameLoop Loop;
    std::vector<std::string> Steps;
    OpenScope Project = Scope::OpenRoot("Project");
};

// An object that others destroy while its own task waits.
class Panel final : public Object {
public:
    explicit Panel(std::vector<std::string>& steps) : _steps(steps) {}
    Task<> Open() {
        co_await Seconds(1);
        _steps.push_back(_text);
    }
    Event<> Closed;
    Task<> WaitForClose() {
        const CompletionSource<> closed;
        const Subscription subscription = Closed.Subscribe([closed] { closed.Complete(); });
        co_await closed.Wait();
        _steps.push_back(_text + " closed");
    }

private:
    std::vector<std::string>& _steps;
    std::string _text = "a text long enough to live on the heap";
};

TEST_F(Ownership, APanelKeepsItsMemoryWhileItsTaskWaits) {
    auto panel = Make<Panel>(Steps);
    const Ref<Panel> ref = panel;
    panel->Open();
    panel = nullptr;
    EXPECT_TRUE(ref);
    Loop.Run(1);
    EXPECT_THAT(Steps, ElementsAre("a text long enough to live on the heap"));
    EXPECT_FALSE(ref);
    EXPECT_THROW(ref->Open(), GoneError);
}

TEST_F(Ownership, NobodyGoesOnForAGameThatCloses) {
    auto panel = Make<Panel>(Steps);
    const auto work = [](Ref<Panel> panel, Task<> wait, std::vector<std::string>& steps) -> Task<> {
        const AtEnd left([&] { steps.push_back(panel ? "ended beside the panel" : "ended alone"); });
        co_await wait;
        steps.push_back("went on");
    };
    work(panel, AsTask(WasCancelled(Seconds(1))), Steps);
    work(panel, Ended(AsTask(Seconds(1))), Steps);
    Loop.Close();
    panel = nullptr;
    EXPECT_THAT(Steps, ElementsAre("ended beside the panel", "ended beside the panel"));
}

TEST(OwnershipAtTheEnd, ATaskThatOutlivesItsObjectsIsNoError) {
    const LogCapture log;
    std::vector<std::string> steps;
    {
        FrameLoop loop;
        auto panel = Make<Panel>(steps);
        const auto work = [](Ref<Panel> panel) -> Task<> {
            try {
                co_await Seconds(1);
            } catch (const Cancelled&) {
            }
            panel->Open();
        };
        work(panel);
        panel = nullptr;
    }
    EXPECT_THAT(log.Errors, ElementsAre());
}

TEST_F(Ownership, AnObjectMayWaitForItsOwnEventWhenItIsDestroyed) {
    auto panel = Make<Panel>(Steps);
    const Task<> task = panel->WaitForClose();
    const Ref<Panel> ref = panel;
    panel = nullptr;
    ref->Closed.Raise();
    EXPECT_TRUE(task.IsFinished());
    EXPECT_FALSE(ref);
}

struct IClock {
    virtual ~IClock() = default;
    virtual int Hour() = 0;
};
struct IGreeter {
    virtual ~IGreeter() = default;
    virtual Task<std::string> Greet() = 0;
};
struct ILateGreeter {
    virtual ~ILateGreeter() = default;
    virtual Task<std::string> GreetLater() = 0;
};

class Clock final : public Object, public IClock {
public:
    int Hour() override { return _hours.at(0); }

private:
    std::vector<int> _hours{9};
};

// Its tasks are called through two interfaces, neither of which is its first base.
class Greeter final : public Object, public IGreeter, public ILateGreeter, public IDisposable {
public:
    explicit Greeter(std::vector<std::string>* steps) : _steps(*steps) {}
    Task<std::string> Greet() override {
        co_await Seconds(1);
        co_return "It is " + std::to_string(_clock->Hour());
    }
    Task<std::string> GreetLater() override {
        co_await Seconds(2);
        co_return "Late at " + std::to_string(_clock->Hour());
    }
    void Dispose() override { _steps.push_back("greeter disposed"); }

private:
    std::vector<std::string>& _steps;
    Inject<IClock> _clock;
};

TEST_F(Ownership, AClosedScopeKeepsItsMemoryForRunningTasks) {
    OpenScope scope = Project->OpenChild("Mode");
    scope->Bind<Clock, IClock>();
    scope->Bind<Greeter, IGreeter, ILateGreeter>(&Steps);
    const auto early = scope->Get<IGreeter>().Greet();
    const auto late = scope->Get<ILateGreeter>().GreetLater();
    const CancellationToken token = scope->Token();
    scope.Close();
    Project.Close();
    EXPECT_TRUE(token.IsCancelled());
    EXPECT_THAT(Steps, ElementsAre("greeter disposed"));
    Loop.Run(2);
    EXPECT_EQ(early.Result(), "It is 9");
    EXPECT_EQ(late.Result(), "Late at 9");
}

TEST_F(Ownership, AnObjectMadeByAScopeUsesItsServicesAfterTheScopeClosed) {
    class State final : public Object {
    public:
        Task<int> Enter() {
            co_await Seconds(1);
            co_return _clock->Hour();
        }

    private:
        Inject<IClock> _clock;
    };
    OpenScope scope = Project->OpenChild("Mode");
    scope->Bind<Clock, IClock>();
    const auto state = scope->Create<State>();
    const Task<int> hour = state->Enter();
    scope.Close();
    Loop.Run(1);
    EXPECT_EQ(hour.Result(), 9);
}

class Listener final : public Object {
public:
    Listener(Event<>& event, std::vector<std::string>& steps, std::string name,
             std::function<void()> then = {})
        : _name(std::move(name)),
          _steps(steps) {
        _subscriptions += event.Subscribe([this, then = std::move(then)] {
            _steps.push_back(_name);
            if (then)
                then();
        });
    }
    void StopListening() { _subscriptions.Clear(); }

private:
    std::string _name;
    std::vector<std::string>& _steps;
    Subscriptions _subscriptions;
};

TEST_F(Ownership, ASubscriberThatDiesWhileTheEventIsRaisedIsSafe) {
    Event<> event;
    Share<Listener> second;
    const auto first = Make<Listener>(event, Steps, "first", [&] { second = nullptr; });
    second = Make<Listener>(event, Steps, "second");
    event.Raise();
    event.Raise();
    EXPECT_THAT(Steps, ElementsAre("first", "second", "first"));
}

TEST_F(Ownership, AHandlerRemovedWhileTheEventIsRaisedIsStillCalled) {
    Event<> event;
    Share<Listener> second;
    const auto first = Make<Listener>(event, Steps, "first", [&] { second->StopListening(); });
    second = Make<Listener>(event, Steps, "second");
    event.Raise();
    event.Raise();
    EXPECT_THAT(Steps, ElementsAre("first", "second", "first"));
}

TEST_F(Ownership, AHandlerGoesWithItsOwnerAndANewOneHearsTheNextCall) {
    Event<> event;
    Subscription inner;
    {
        const Subscription outer = event.Subscribe([&] {
            Steps.push_back("outer");
            inner = event.Subscribe([&] { Steps.push_back("inner"); });
        });
        event.Raise();
    }
    event.Raise();
    EXPECT_THAT(Steps, ElementsAre("outer", "inner"));
}

// Panels need the factory, the factory the loading screen, and that the panels.
struct IPanels {
    virtual ~IPanels() = default;
    virtual std::string Path(int depth) = 0;
};
struct IFactory {
    virtual ~IFactory() = default;
    virtual std::string Path(int depth) = 0;
};
template <class Needed>
class InCircle : public Object {
protected:
    std::string Follow(const char* name, int depth) {
        return depth == 0 ? name : name + (">" + _next->Path(depth - 1));
    }

private:
    Inject<Needed> _next;
};
class Panels final : public InCircle<IFactory>, public IPanels {
    std::string Path(int depth) override { return Follow("panels", depth); }
};
class Factory final : public InCircle<IPanels>, public IFactory {
    std::string Path(int depth) override { return Follow("factory", depth); }
};

TEST_F(Ownership, ServicesMayNeedEachOtherInCircles) {
    Project->Bind<Panels, IPanels>();
    Project->Bind<Factory, IFactory>();
    EXPECT_EQ(Project->Get<IPanels>().Path(2), "panels>factory>panels");
}

TEST_F(Ownership, AMissingServiceIsNamedWithTheOneThatNeedsIt) {
    Project->Bind<Panels, IPanels>();
    try {
        Project->Get<IPanels>().Path(1);
        FAIL();
    } catch (const NotBoundError& error) {
        EXPECT_STREQ(error.what(), "IFactory is not bound in the scope Project, and Panels needs it");
    }
    EXPECT_EQ(Project->Find<IFactory>(), nullptr);
}

TEST_F(Ownership, ABindingHidesTheOneAboveAndAllFindsBoth) {
    struct FixedClock final : IClock {
        explicit FixedClock(int hour) : _hour(hour) {}
        int Hour() override { return _hour; }
        int _hour;
    };
    FixedClock noon(12), evening(18), night(23);
    Project->BindInstance<IClock>(noon);
    const OpenScope child = Project->OpenChild("Child");
    child->BindInstance<IClock>(evening);
    child->BindInstance<IClock>(night, "Night");
    EXPECT_EQ(child->Get<IClock>().Hour(), 18);
    EXPECT_EQ(child->Get<IClock>("Night").Hour(), 23);
    EXPECT_EQ(child->All<IClock>().size(), 3u);
    child->Unbind<IClock>();
    EXPECT_EQ(child->Get<IClock>().Hour(), 12);
}

}
