/*
 * Checks the order in which a state machine leaves and enters its states, and what becomes of
 * their cancellation tokens. The small states below write each entry and exit to a shared list,
 * and tests compare that list with the expected sequence. Some wait or fail on purpose, so that
 * changes overlap, break off or outlive their scope. Waiting states move on only when the frame
 * loop is run.
 */
#include "foundation/states/StateMachine.hpp"
#include "support/LogCapture.hpp"

#include <gmock/gmock.h>

using namespace engine;
using namespace Foundation;
using testing::ElementsAre;
using testing::HasSubstr;

namespace {

// Global because states are added by type alone, which leaves a test no way to hand them a list.
// SetUp empties both for each test.
std::vector<std::string> steps;
std::map<std::string, CancellationToken> tokens;

template <int Name>
class Step : public State {
public:
    Task<> Enter(CancellationToken token) override {
        steps.push_back("enter " + std::to_string(Name));
        tokens[std::to_string(Name)] = token;
        return {};
    }
    Task<> Exit(CancellationToken) override {
        steps.push_back("exit " + std::to_string(Name) +
                        (tokens[std::to_string(Name)].IsCancelled() ? "" : " live"));
        return {};
    }
};
using First = Step<1>;
using Second = Step<2>;

struct Amount final : IPayloadStateData {
    explicit Amount(int value) : Value(value) {}
    int Value;
};
class Paying final : public State, public IPayloadState {
public:
    using State::Enter;
    Task<> Enter(PayloadData data, CancellationToken) override {
        // The cast is to a reference, so data of another type throws std::bad_cast instead of
        // giving a null pointer.
        steps.push_back("pay " + std::to_string(dynamic_cast<const Amount&>(*data).Value));
        return {};
    }
};

class FailingExit final : public State {
public:
    Task<> Exit(CancellationToken) override {
        steps.push_back("exit failing");
        // The step has just been added, so the count is 1 on the first exit, which goes on to
        // fail, and 2 on the second, which succeeds.
        if (std::ranges::count(steps, "exit failing") > 1)
            co_return;
        co_await NextFrame();
        throw std::runtime_error("broken");
    }
};

// Waits without looking at its token.
class Careless final : public State {
public:
    Task<> Enter(CancellationToken) override {
        // No token is passed, so this wait runs to its end even after a cancellation.
        co_await Seconds(1);
        steps.push_back("ask");
        StateMachine().EnterState<First>();
    }
};

class SlowExit final : public State {
public:
    Task<> Enter(CancellationToken) override {
        steps.push_back("enter slow");
        return {};
    }
    Task<> Exit(CancellationToken) override {
        co_await Seconds(1);
        steps.push_back("exit slow");
    }
};

// Asks for its neighbour from inside its own entry, like all states of the game.
template <int Name>
class Chained final : public State {
public:
    // Each instantiation has its own copy, so both states use the one in Chained<0> as their
    // common counter.
    inline static int Left = 0;
    Task<> Enter(CancellationToken token) override {
        if (--Chained<0>::Left <= 0)
            return {};
        StateMachine().template EnterState<Chained<1 - Name>>();
        // The request alone cancels this state's token, while its own Enter is still running.
        EXPECT_TRUE(token.IsCancelled());
        return {};
    }
};

class States : public testing::Test {
protected:
    FrameLoop Loop;
    OpenScope Scope = Scope::OpenRoot("Test");
    // Built from the scope, so it is declared after it and destroyed before it.
    Share<InjectedStateMachine> Machine = Make<InjectedStateMachine>(*Scope);

    void SetUp() override {
        steps.clear();
        tokens.clear();
        Machine->Add<First>();
        Machine->Add<Second>();
        Machine->Add<Paying>();
        Machine->Add<SlowExit>();
    }
};

TEST_F(States, AreLeftWithACancelledTokenInAPlainChangeOnly) {
    Machine->EnterState<First>();
    Machine->EnterState<Second>();
    EXPECT_TRUE(Machine->IsActive<Second>());
    Machine->EnterState<Paying>(std::make_shared<Amount>(5));
    // A plain change cancels the old state's token before the exit. A change with a payload does
    // not, hence "exit 2 live".
    EXPECT_THAT(steps, ElementsAre("enter 1", "exit 1", "enter 2", "exit 2 live", "pay 5"));
    // First cannot take a payload. The error is kept in the task and thrown when the result is
    // read, not by the call itself.
    const Task<> wrong = Machine->EnterState<First>(std::make_shared<Amount>(5));
    EXPECT_THROW(wrong.Result(), std::invalid_argument);
}

TEST_F(States, StayRecordedWhenTheTargetIsMissing) {
    const LogCapture log;
    Machine->EnterState<First>();
    Machine->RemoveState<Second>();
    // First is left before the target turns out to be missing. It stays the active state, and the
    // next change leaves it again, which explains the second "exit 1" below.
    Machine->EnterState<Second>();
    EXPECT_TRUE(Machine->IsActive<First>());
    EXPECT_THAT(log.Errors, ElementsAre(HasSubstr("[Error] [Gameplay] State with type (")));
    // Without a payload the inherited Enter runs, so no "pay" is written.
    Machine->EnterState<Paying>();
    EXPECT_THAT(steps, ElementsAre("enter 1", "exit 1", "exit 1"));
}

TEST_F(States, FollowOneAnotherWhenChangesMeetWhileOneIsLeft) {
    Machine->EnterState<SlowExit>();
    Machine->EnterState<First>();
    Machine->EnterState<Second>();
    // Both later requests wait for the slow exit. Neither is dropped: First is entered and left
    // again before Second.
    EXPECT_THAT(steps, ElementsAre("enter slow"));
    Loop.Run(1.1);
    EXPECT_THAT(steps, ElementsAre("enter slow", "exit slow", "enter 1", "exit 1", "enter 2"));
}

TEST_F(States, AreChangedAfterAnotherChangeHasFailed) {
    Machine->Add<FailingExit>();
    Machine->EnterState<FailingExit>();
    const Task<> failed = Machine->EnterState<First>();
    // The failed exit leaves FailingExit active, so this change has to leave it a second time, and
    // that exit succeeds. One failure does not block the changes queued behind it.
    const Task<> next = Machine->EnterState<Second>();
    Loop.RunFrame();
    EXPECT_THROW(failed.Result(), std::runtime_error);
    EXPECT_NO_THROW(next.Result());
    EXPECT_THAT(steps, ElementsAre("exit failing", "exit failing", "enter 2"));
}

TEST_F(States, DoNotGoOnAfterTheirScopeHasClosed) {
    const LogCapture log;
    // This machine belongs to the scope, unlike the fixture's own, so closing the scope reaches it
    // while its state is still waiting.
    Scope->Bind<InjectedStateMachine>(std::ref(*Scope));
    auto& machine = Scope->Get<InjectedStateMachine>();
    machine.Add<First>();
    machine.Add<Careless>();
    machine.EnterState<Careless>();
    Scope.Close();
    Loop.Run(1.1);
    // The state woke up and asked for First, but nothing was entered and no error was logged.
    EXPECT_THAT(steps, ElementsAre("ask"));
    EXPECT_THAT(log.Errors, ElementsAre());
}

TEST_F(States, CanChainByTheHundredThousand) {
    Machine->Add<Chained<0>>();
    Machine->Add<Chained<1>>();
    // Each entry takes one off, and the one that reaches 0 asks for no further state. Entering
    // each state inside the call of the one before would overflow the stack.
    Chained<0>::Left = 100'000;
    Machine->EnterState<Chained<0>>();
    Loop.RunFrame();
    EXPECT_EQ(Chained<0>::Left, 0);
}

TEST_F(States, AreStoppedAndReloadedWithTokensOfTheirOwn) {
    // No state has been entered yet, so there is nothing to reload.
    Machine->ReloadState();
    Machine->EnterState<First>();
    // Kept from before the stop, because SetupNewToken gives the machine a different one.
    const CancellationToken machineToken = Machine->CancellationToken();
    Machine->StopMachine();
    EXPECT_TRUE(machineToken.IsCancelled() && tokens["1"].IsCancelled());
    Machine->SetupNewToken();
    EXPECT_FALSE(Machine->CancellationToken().IsCancelled());
    // Enters First again, which puts a fresh token in place of the cancelled one. The second stop
    // does not reach that token.
    Machine->ReloadState();
    Machine->StopMachine();
    EXPECT_FALSE(tokens["1"].IsCancelled()) << "a reloaded state ends by itself";
}

TEST_F(States, AreChangedByPermittedTransitions) {
    bool isPermitted = false;
    Machine->AddTransition<First, Second>([&] { return isPermitted; });
    Machine->EnterState<First>();
    // The condition is asked during an update, so changing isPermitted has no effect until the
    // next one.
    Machine->UpdateMachine();
    EXPECT_TRUE(Machine->IsActive<First>());
    isPermitted = true;
    Machine->UpdateMachine();
    EXPECT_TRUE(Machine->IsActive<Second>());
}

TEST_F(States, ResolveNothingAfterTheirScopeHasClosed) {
    int answer = 42;
    Scope->BindInstance(answer, "Answer");
    EXPECT_EQ(*Machine->ResolveWithId<int>("Answer"), 42);
    // The value was bound under an id, so a lookup by type alone does not find it and gives null.
    EXPECT_EQ(Machine->Resolve<int>(), nullptr);
    Scope.Close();
    // The machine outlives its scope here and answers with null instead of the value it found
    // before.
    EXPECT_EQ(Machine->ResolveWithId<int>("Answer"), nullptr);
}

}
