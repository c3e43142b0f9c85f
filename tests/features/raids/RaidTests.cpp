#include "boot/GameModeStateMachine.hpp"
#include "boot/IGameModesService.hpp"
#include "features/boosters/IGlobalBoosterService.hpp"
#include "features/player/IPlayerService.hpp"
#include "features/player/IPlayerStatisticRuntimeDataService.hpp"
#include "features/progression/IQuestService.hpp"
#include "features/raids/FakeAttackSetup.hpp"
#include "features/raids/IBiomeAttackPlayersSelectionService.hpp"
#include "features/raids/IBotsNewsService.hpp"
#include "features/raids/IFakePlayersService.hpp"
#include "features/raids/scenarios/GatesRobberyScenariosConfiguration.hpp"
#include "support/WholeGame.hpp"

#include <set>

using namespace Features::Raids;
using Boot::GlobalState;
using testing::HasSubstr;

namespace {

class Raider : public WholeGame {
protected:
    void Start() {
        Play("tutorial off");
        Play("clock 2031-05-06 12:00:00");
        ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
        Play("until DeckView");
        Run(3);
    }
    // The hand is drawn, and the mode of its game begins.
    void Draw(const std::string& hand, GlobalState mode) {
        Play(hand);
        Play("tap DeckView");
        ASSERT_TRUE(RunTo(mode));
        Run(2);
    }
    std::int64_t Money() { return Server.Line().Server.Balance("money"); }
    IBiomeAttackPlayersSelectionService& Selection() {
        return *Get<Boot::IGameModesService>().BiomeAttack()->Resolve<IBiomeAttackPlayersSelectionService>();
    }
    void TapGates(int count) {
        for (int gate = 1; gate <= count; ++gate) {
            Play("tap Gate" + std::to_string(gate) + "/Front");
            Run(1);
        }
        Run(4);
    }
    void GoOn(const std::string& button) {
        Play("until " + button + " 10");
        Run(4);
        Play("tap " + button);
        ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    }
};

TEST_F(Raider, TakesAllOfHisFirstRobbery) {
    Start();
    const std::string victim = Get<IFakePlayersService>().FakeEnemyForSteal().Name;
    const std::int64_t before = Money();
    Draw("queens 100", GlobalState::LoadGatesRobberyState);
    EXPECT_EQ(Money(), before + 24'000) << "booked with the hand";
    TapGates(4);
    EXPECT_THAT(Play("text Plate/Sum"), HasSubstr("24 000"));
    GoOn("Next");
    EXPECT_EQ(Money(), before + 24'000);
    EXPECT_EQ(Get<Features::Player::IPlayerService>().GatesRobberyCount(), 1);
    EXPECT_NE(Get<IFakePlayersService>().FakeEnemyForSteal().Name, victim);
}

TEST_F(Raider, CanReadHisCounterWhileASumFliesThere) {
    Start();
    Draw("queens 100", GlobalState::LoadGatesRobberyState);
    Play("tap Gate8/Front");
    Driving::Driver screen(*Game);
    const auto heightOf = [&screen](const char* name) {
        return screen.Find(name).GetTransform().Position().y;
    };
    for (int moment = 0; moment < 9; ++moment) {
        Run(0.1);
        EXPECT_GT(heightOf("Message/Body"), heightOf("Counter/Text") + 1.4f) << moment;
    }
}

TEST_F(Raider, IsStoppedByTheDragon) {
    Start();
    const std::int64_t before = Money();
    Draw("queens 70", GlobalState::LoadGatesRobberyState);
    TapGates(3); // two pay
    GoOn("Next");
    EXPECT_EQ(Money(), before + 24'000 * 7 / 10);
}

TEST_F(Raider, BombsABuildingOrAShield) {
    Start();
    const std::int64_t before = Money();
    Draw("jacks", GlobalState::LoadBiomeAttack);
    Play("tap Target");
    Run(8);
    GoOn("Next");
    EXPECT_EQ(Money(), before + 12'000);
    Run(3);
    Draw("jacks shield", GlobalState::LoadBiomeAttack);
    Play("tap Target");
    Run(8);
    GoOn("Next");
    EXPECT_EQ(Money(), before + 16'000);
    Run(3);
    Play("armageddon"); // which no shield stops
    Draw("jacks shield", GlobalState::LoadBiomeAttack);
    Run(12);
    GoOn("Next");
    EXPECT_EQ(Money(), before + 28'000);
    EXPECT_EQ(Get<Features::Player::IPlayerService>().AttacksCount(), 3);
}

TEST_F(Raider, HasAttackedAsSoonAsHeHasChosen) {
    using Features::Progression::QuestType;
    Start();
    int attacks = 0;
    const engine::Subscription quests =
        Get<Features::Progression::IQuestService>().QuestUpdate().Subscribe([&](QuestType type, int count) {
            if (type == QuestType::Attack)
                attacks += count;
        });
    Draw("jacks", GlobalState::LoadBiomeAttack);
    EXPECT_EQ(attacks, 0);
    Play("tap Target");
    EXPECT_EQ(attacks, 1) << "the game may be closed before the bomb falls";
    Run(8);
    GoOn("Next");
    EXPECT_EQ(attacks, 1);
}

TEST_F(Raider, HasPaidBackOnlyWhomHeHit) {
    Start();
    for (const bool isShield : {true, false}) {
        Draw(isShield ? "jacks shield" : "jacks", GlobalState::LoadBiomeAttack);
        const FakePlayer enemy = Selection().CurrentEnemy()->FakeEnemy;
        auto& news = Get<IBotsNewsService>();
        news.Remember({.FakePlayer = enemy, .AttackType = BotsAttackType::Attack});
        Play("tap Target");
        Run(8);
        using namespace Features::Player;
        const auto& statistics = Get<IPlayerStatisticRuntimeDataService>().PlayerStatistics();
        EXPECT_EQ(statistics.at(PlayerStatisticType::Buildings_Destroyed), isShield ? 0 : 1);
        EXPECT_EQ(std::ranges::count(news.BotsNewsData(), enemy.Name,
                                     [](const BotsNewsData& each) { return each.FakePlayer.Name; }),
                  isShield ? 1 : 0);
        GoOn("Next");
        Run(3);
    }
}

TEST_F(Raider, CanPayBackWhoCameLast) {
    Start();
    for (const char* name : {"Ada", "Ben", "Cleo", "Dora", "Emil", "Finn"})
        Get<IBotsNewsService>().Remember(
            {.FakePlayer = {.Name = name}, .AttackType = BotsAttackType::Attack});
    Draw("jacks", GlobalState::LoadBiomeAttack);
    std::set<std::string> names;
    for (const auto& setup : Selection().FakeAttacks())
        names.insert(setup->FakeEnemy.Name);
    EXPECT_THAT(names, testing::IsSupersetOf({"Ben", "Cleo", "Dora", "Emil", "Finn"}));
    EXPECT_THAT(names, testing::Not(testing::Contains("Ada")));
}

TEST_F(Raider, SeesWhatHeHasWonAfterAnOutage) {
    Start();
    const std::int64_t before = Money();
    Draw("jacks", GlobalState::LoadBiomeAttack);
    Server.Line().IsDown = true;
    Play("tap Target");
    Play("until RetryButton 20");
    Run(10);
    EXPECT_EQ(Play("text Plate/Sum"), "0") << "nobody could see it count";
    Server.Line().IsDown = false;
    Play("tap RetryButton");
    Run(4);
    EXPECT_EQ(Play("text Plate/Sum"), "12 000");
    GoOn("Next");
    EXPECT_EQ(Money(), before + 12'000);
}

TEST_F(Raider, CanChooseAnotherOpponentBeforeHeFires) {
    Start();
    Draw("jacks", GlobalState::LoadBiomeAttack);
    Play("tap Revenge");
    Play("until BiomeAttackRevengePanel");
    Run(1);
    Play("tap RevengeRandom/Attack");
    Run(5);
    Play("tap Target");
    Run(1);
    EXPECT_THROW(Play("tap Revenge"), Driving::DriveError) << "he has fired";
    Run(7);
    GoOn("Next");
}

TEST_F(Raider, IsShownHisFirstRaidsByAHand) {
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Play("until DeckView");
    Run(3);
    Draw("jacks", GlobalState::LoadBiomeAttack);
    Play("until TutorialHand");
    Play("tap Target");
    Run(8);
    GoOn("Next");
    Run(3);
    Draw("queens", GlobalState::LoadGatesRobberyState);
    Play("until TutorialHand");
    Play("tap Gate1/Front");
    Run(0.2);
    EXPECT_THROW(Play("text TutorialHand"), Driving::DriveError) << "he has understood";
    Play("until TutorialHand 5"); // or hesitates
}

TEST_F(Raider, TakesAllThatThereIsWhereNoGateFails) {
    Start();
    engine::Config<GatesRobberyScenariosConfiguration>::Replace(
        {GatesRobberyScenario::SuccessMoneyGateScenario});
    const std::int64_t before = Money();
    Draw("queens 10", GlobalState::LoadGatesRobberyState);
    TapGates(4);
    GoOn("Next");
    EXPECT_EQ(Money(), before + 24'000);
}

TEST_F(Raider, IsPaidForAsManyGatesAsARobberyHas) {
    Start();
    engine::Config<GatesRobberyScenariosConfiguration>::Replace(
        {GatesRobberyScenario::SuccessMoneyGateScenario});
    engine::Config<GatesRobberyDataConfiguration>::Replace({.CountTaps = 2});
    const std::int64_t before = Money();
    Draw("queens 100", GlobalState::LoadGatesRobberyState);
    TapGates(2);
    GoOn("Next");
    EXPECT_EQ(Money(), before + 24'000 * 7 / 10) << "what the first two hold, not all four";
}

TEST_F(Raider, GoesOnWhenABoosterEndsWhileHeCounts) {
    Start();
    for (const auto& [hand, mode, tap] :
         {std::tuple{"queens 0", GlobalState::LoadGatesRobberyState, "tap Gate5/Front"},
          std::tuple{"jacks", GlobalState::LoadBiomeAttack, "tap Target"}})
        for (const double seconds : {3.0, 5.0, 6.0, 7.0}) {
            Play("booster GoldenMadness Short");
            Play("until GoldenMadnessPanel/Window/CloseButton 10");
            Run(1);
            Play("tap GoldenMadnessPanel/Window/CloseButton");
            Run(2);
            Draw(hand, mode);
            Play(tap);
            Run(seconds);
            Get<Features::Boosters::IGlobalBoosterService>().Deactivate(
                Features::Boosters::BoosterType::GoldenMadness);
            GoOn("Next");
            Run(3);
            EXPECT_THAT(Log.Errors, testing::IsEmpty()) << hand << " after " << seconds;
        }
}

TEST_F(Raider, WinsStarsThoughTheTournamentEndsMeanwhile) {
    Play("table EventsCalendar.MainVersion Tournament,Tournament_Weekend,2031-05-06 00:00:00,2031-05-06 "
         "12:30:00,");
    Start();
    for (const char* window : {"TournamentPanel/Rules/Window", "TournamentPanel/Window"}) {
        Play(std::string("until ") + window + "/CloseButton 20");
        Run(1);
        Play(std::string("tap ") + window + "/CloseButton");
    }
    Run(3);
    Draw("jacks", GlobalState::LoadBiomeAttack);
    Play("clock 2031-05-06 12:31:00");
    Run(3);
    Play("tap Target");
    Run(8);
    EXPECT_THAT(Server.Line().Server.StoredObject("TournamentSaveData", "TournamentEvent").value_or(""),
                testing::ContainsRegex(R"("Score":[1-9][0-9]*,"IsPlayer":true)"));
    GoOn("Next");
    Play("until TournamentPanel/Window/CloseButton 20"); // which shows them
    Run(3);
    Play("tap TournamentPanel/Window/CloseButton");
    Run(5);
    EXPECT_THAT(Play("event"), testing::Not(HasSubstr("Tournament")));
}

// Testers jump from mode to mode.
TEST_F(Raider, CanBeCalledAwayAtAnyMoment) {
    Start();
    for (const auto& [hand, mode, tap] :
         {std::tuple{"queens 100", GlobalState::LoadGatesRobberyState, "tap Gate5/Front"},
          std::tuple{"jacks", GlobalState::LoadBiomeAttack, "tap Target"}})
        for (double seconds = 0; seconds < 8; seconds += seconds < 1 ? 0.05 : 0.3) {
            Play(hand);
            Play("tap DeckView");
            ASSERT_TRUE(Game->Running().Loop().RunUntil([this, mode] { return Mode() == mode; }));
            Run(std::min(seconds, 2.0));
            if (seconds > 2)
                Play(tap);
            Run(std::max(seconds - 2, 0.0));
            Play("mode BuildMeta");
            Run(1);
            Play("mode BlackJack");
            Run(4);
            EXPECT_THAT(Log.Errors, testing::IsEmpty()) << hand << " left after " << seconds;
            Log.Errors.clear();
        }
}

// Killed at each moment of both raids.
TEST_F(Raider, IsPaidOnceWhateverHappens) {
    Start();
    for (const auto& [hand, mode, tap, coins] :
         {std::tuple{"queens 100", GlobalState::LoadGatesRobberyState, "tap Gate5/Front", 24'000},
          std::tuple{"queens 0", GlobalState::LoadGatesRobberyState, "tap Gate5/Front", 0},
          std::tuple{"jacks", GlobalState::LoadBiomeAttack, "tap Target", 12'000},
          std::tuple{"jacks shield", GlobalState::LoadBiomeAttack, "tap Target", 4'000}})
        for (const double seconds : {0.1, 0.8, 2.5, 6.0, 9.0}) {
            const std::int64_t before = Money();
            Draw(hand, mode);
            Play(tap);
            Run(seconds);
            Game->Restart(false);
            ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
            Play("until DeckView");
            Run(4);
            EXPECT_EQ(Money(), before + coins) << hand << " ended after " << seconds;
        }
}

}
