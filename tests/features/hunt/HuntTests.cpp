#include "boot/GameModeStateMachine.hpp"
#include "boot/IGameModesService.hpp"
#include "features/hunt/DuckHuntPartySpawner.hpp"
#include "features/hunt/DuckHuntResultState.hpp"
#include "features/hunt/DuckHuntTutorialGameLoopState.hpp"
#include "features/hunt/IRoyalHuntIncreaseHunterLeaguePointsState.hpp"
#include "features/hunt/IRoyalHuntIncreaseTournamentPointsState.hpp"
#include "features/hunt/RoyalHuntResolvePointsIncrementationState.hpp"
#include "presentation/tutorial/HandTransformResolverMonoComponent.hpp"
#include "support/WholeGame.hpp"

using namespace engine;
using namespace Features::Hunt;
using Boot::GlobalState;
using Presentation::StageId;

namespace {

class Hunt : public WholeGame {
protected:
    void Start(const std::string& knowledge = "off") {
        Play("tutorial " + knowledge);
        ComeToTable();
    }
    void ComeToTable() {
        ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
        Play("until DeckView");
        Run(2);
    }

    Boot::GameModeStateMachine& Machine() { return *Get<Boot::IGameModesService>().DuckHunt(); }
    template <class Service>
    Service& Pond() {
        return *Machine().Resolve<Service>();
    }
    template <class State>
    void WaitFor() {
        const auto isThere = [this] {
            const auto& machine = Get<Boot::IGameModesService>().DuckHunt();
            return machine && machine->IsActive<State>();
        };
        ASSERT_TRUE(Game->Running().Loop().RunUntil(isThere, 20)) << testing::PrintToString(Log.Errors);
    }
    void Open(const std::string& hand) {
        Play(hand);
        Play("tap DeckView");
    }
    void Shoot() {
        const auto ducks = Pond<DuckHuntPartySpawner>().Ducks();
        ASSERT_FALSE(ducks.empty());
        ducks.front()->OnPointerDown({});
    }
    void ShootAll() {
        for (int shot = 0; shot < 4; ++shot) {
            Shoot();
            Run(0.3);
        }
    }
    void GoHome() {
        Run(6);
        Play("tap NextButton");
        ComeToTable();
    }
    std::int64_t Stored() { return std::max<std::int64_t>(Server.Line().Server.Balance("money"), 0); }
    std::int64_t Shown() { return Get<Rewards::Wallet>().Money.Balance.Value(); }
};

TEST_F(Hunt, APairOfKingsLeadsToTheCoinsInThePurse) {
    Start();
    const std::int64_t before = Stored();
    Open("kings");
    WaitFor<DuckHuntGameLoopState>();
    EXPECT_EQ(Stored(), before + 24'000) << "they were booked with the hand";
    EXPECT_EQ(Shown(), before) << "the player has still to win them";
    Run(1);
    ShootAll();
    WaitFor<DuckHuntResultState>();
    EXPECT_EQ(Pond<DuckHuntRuntimeService>().Reward(), 24'000);
    EXPECT_EQ(Shown(), before) << "they fly into the purse at the table";
    GoHome();
    EXPECT_EQ(Stored(), before + 24'000);
    EXPECT_EQ(Shown(), before + 24'000);
    EXPECT_THAT(Log.Errors, testing::IsEmpty());
}

TEST_F(Hunt, IsPaidOnceWheneverTheGameIsKilled) {
    Start();
    for (const double seconds : {0.1, 1.0, 2.5, 4.0, 5.5, 7.0, 9.0}) {
        const std::int64_t before = Stored();
        Open("kings miss");
        for (double time = 0; time < seconds; time += 0.5) {
            Run(std::min(0.5, seconds - time));
            const auto& machine = Get<Boot::IGameModesService>().DuckHunt();
            if (machine && machine->IsActive<DuckHuntGameLoopState>())
                Shoot();
        }
        Game->Restart(true);
        ComeToTable();
        EXPECT_EQ(Stored(), before + 22'000) << "killed after " << seconds << " s";
        EXPECT_EQ(Shown(), Stored());
    }
}

TEST_F(Hunt, CanBeLeftAtAnyMoment) {
    Start();
    const std::int64_t before = Stored();
    int hunts = 0;
    for (const double seconds : {0.05, 0.3, 0.7, 1.5, 2.5, 3.3}) {
        Open("kings miss");
        WaitFor<DuckHuntGameLoopState>();
        for (int shot = 0; shot < 4; ++shot)
            Shoot();
        Run(seconds);
        Get<Boot::IGameStateMachine>().EnterState(GlobalState::LoadDefaultState);
        ComeToTable();
        EXPECT_EQ(Shown(), before + ++hunts * 22'000) << "left after " << seconds << " s";
    }
    EXPECT_THAT(Log.Errors, testing::IsEmpty());
}

TEST_F(Hunt, AVisitWithoutAHandPaysWhatWasShot) {
    Start();
    const std::int64_t before = Stored();
    Play("mode DuckHuntParty");
    WaitFor<DuckHuntGameLoopState>();
    ShootAll();
    WaitFor<DuckHuntResultState>();
    const std::int64_t shot = Pond<DuckHuntRuntimeService>().Reward();
    EXPECT_GT(shot, 0);
    GoHome();
    EXPECT_EQ(Stored(), before + shot);
}

TEST_F(Hunt, TheFirstOneIsGuidedByOneHand) {
    Start("built");
    Open("kings");
    WaitFor<DuckHuntTutorialGameLoopState>();
    const auto hands = [this] {
        int count = 0;
        for (auto* hand : Game->Running()
                              .GetWorld()
                              .Root()
                              .GetAllInChildren<Presentation::HandTransformResolverMonoComponent>())
            count += hand->Holder().IsActive() && !hand->Holder().IsDoomed();
        return count;
    };
    Shoot(); // before all ducks are up
    Run(2.5);
    EXPECT_EQ(hands(), 0);
    Run(1);
    EXPECT_EQ(hands(), 1);
    Run(4);
    EXPECT_EQ(hands(), 1);
    for (int shot = 0; shot < 3; ++shot)
        Shoot();
    Run(4);
    EXPECT_EQ(hands(), 0);
    EXPECT_TRUE(Get<Presentation::ITutorialService>().GetTutorialStage(StageId::DuckHunt).IsCompleted);
}

struct CountsOnce : Foundation::State {
    explicit CountsOnce(std::vector<std::string>* order, std::string name)
        : _order(*order),
          _name(std::move(name)) {}
    Task<> Enter(CancellationToken) override {
        _order.push_back(_name);
        _added.Clear(); // leaves the machine
        return StateMachine().EnterState<RoyalHuntResolvePointsIncrementationState>();
    }
    void AddTo(Foundation::StateMachine& machine, Share<State> self) { _added += machine.AddState(self); }

private:
    std::vector<std::string>& _order;
    const std::string _name;
    Subscriptions _added;
};
struct TournamentPoints final : CountsOnce, IRoyalHuntIncreaseTournamentPointsState {
    using CountsOnce::CountsOnce;
};
struct LeaguePoints final : CountsOnce, IRoyalHuntIncreaseHunterLeaguePointsState {
    using CountsOnce::CountsOnce;
};

TEST_F(Hunt, CompetitionsCountItInTheirOrderBeforeTheResult) {
    Start();
    std::vector<std::string> order;
    Open("kings");
    WaitFor<DuckHuntGameLoopState>();
    const auto league = Make<LeaguePoints>(&order, "league");
    const auto tournament = Make<TournamentPoints>(&order, "tournament");
    league->AddTo(Machine(), league);
    tournament->AddTo(Machine(), tournament);
    ShootAll();
    WaitFor<DuckHuntResultState>();
    EXPECT_THAT(order, testing::ElementsAre("tournament", "league"));
}

}
