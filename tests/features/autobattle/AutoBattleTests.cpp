#include "boot/GameModeStateMachine.hpp"
#include "engine/random/Random.hpp"
#include "engine/reflection/Json.hpp"
#include "features/autobattle/battle/AutoBattleEnemyAttackService.hpp"
#include "features/autobattle/battle/AutoBattleLevelCompleteService.hpp"
#include "features/autobattle/event/AutoBattleGameContentEntity.hpp"
#include "features/autobattle/mode/AutoBattleCompleteBiomeState.hpp"
#include "features/autobattle/mode/AutoBattleReloadBiome.hpp"
#include "features/autobattle/panels/AutoBattleExit.hpp"
#include "features/autobattle/panels/AutoBattleFightPanel.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "support/NumberFromOutside.hpp"
#include "support/WholeGame.hpp"

#include <set>

using namespace Features;
using namespace Features::AutoBattle;
using Boot::GlobalState;
using engine::Config;
using testing::ElementsAre;
using testing::IsEmpty;

namespace {

class AutoBattleTests : public WholeGame {
protected:
    AutoBattleTests() {
        Play("tutorial off");
        Play("clock 2030-05-16 12:00:00");
        Play("table EventsCalendar.MainVersion Battler,Battle_Mountain,2030-05-15 00:00:00,2030-05-21 "
             "23:59:59,");
        Play("table Battler.Battler Battle_Mountain,1,1,Mountain,2");
    }
    void GoToTheTable() {
        WholeGame::GoToTheTable();
        ASSERT_TRUE(RunUntilPaid()); // for a bag that was left in the battle
        Run(1);
        for (const std::string& error : Log.Errors)
            ADD_FAILURE() << error;
        ASSERT_TRUE(Event());
    }
    engine::Ref<AutoBattleGameContentEntity> Event() {
        return Get<GlobalEvents::IGlobalEventsGameContentService>().GetEntity<AutoBattleGameContentEntity>();
    }
    template <class Service>
    Service& Of() {
        return Event()->Container().Get<Service>();
    }
    AutoBattleSaveData& Battle() { return Of<AutoBattleSaveLoadService>().Battle(); }
    AutoBattleSaveData StoredBattle() {
        return engine::FromJsonText<AutoBattleStorageData>(
                   Server.Line().Server.StoredObject("Event", "AutoBattle").value())
            .AutoBattleSaveData;
    }
    std::int64_t Swords() { return Get<Rewards::Wallet>().FoldCurrency.Balance.Value(); }
    // A newcomer's first hands are set, and none of them folds.
    void GoToTheTableAfterTheFirstHands() {
        GoToTheTable();
        Play(R"(server set PlayerSaveData Deck {"PreparedDeckIndex":9,"TutorialDeckCompleted":true})");
        Game->Restart(true);
        GoToTheTable();
    }
    // With so many swords, and the battle open.
    void Start(int swords) {
        GoToTheTable();
        Event()->FoldEventProgressService().IncreaseProgress(2);
        Event()->FoldEventNakamaSaveLoadService().Save();
        Play("server wallet fold_currency " + std::to_string(swords));
        Run(1);
        Game->Restart(false);
        GoToTheTable();
        ASSERT_EQ(Swords(), swords);
    }
    void EnterBattle() {
        Play("tap AutoBattleFoldButton");
        Play("until ExitButton 20");
        Play("gone AutoBattleLoadingPanel 20");
        Run(0.5);
    }
    void Tap(std::initializer_list<const char*> buttons) {
        Driving::Driver player(*Game);
        for (const char* button : buttons)
            try {
                player.Do(std::string("tap ") + button);
            } catch (const std::exception&) {
                // not there just now
            }
    }
    // The bag is paid, and a sword for each turn.
    void Leave(int swords) {
        const std::int64_t due = Coins() + MoneyIn(Battle().BagRewards);
        const int turns = Battle().Turn;
        const engine::Task<> leaving = Of<AutoBattleExit>().Leave();
        ASSERT_TRUE(Game->Running().Loop().RunUntil([&] { return leaving.IsFinished(); }));
        Run(1);
        RunUntilPaid();
        Run(3);
        EXPECT_GE(Coins(), due); // chests bring more
        EXPECT_EQ(Swords(), swords - turns);
    }
    // Whatever the moment asks of the player, and one turn.
    void PlayTurn(double secondsAfterIt = 8) {
        Tap({"Slot1", "Slot2", "Slot3", "Slot1", "Slot2", "Slot3", "Slot1", "Slot2", "Slot3", "Deck"});
        Run(4);
        Tap({"CollectButton", "Take", "StartButton"});
        Run(secondsAfterIt);
    }
    static std::int64_t MoneyIn(const Rewards::RewardsList& bag) {
        std::int64_t sum = 0;
        for (const auto& reward : bag)
            if (dynamic_cast<Rewards::MoneyReward*>(reward.get()))
                sum += reward->Value();
        return sum;
    }
    // Every deal is this one, and each of its swords does so much.
    static void DealOnly(std::vector<AutoBattleCardType> cards, int damage) {
        Config<AutoBattleCombinationDropperConfig>().Replace({.MaxCardsForCombination = 1000,
                                                              .AverageCards = 999,
                                                              .RareCombinations = {{cards, 1}},
                                                              .CommonCombination = {{cards, 1}}});
        Config<AutoBattleCardsAttackConfig>().Replace(
            {.AttackCardData = {{AutoBattleCardType::AttackOne, damage}, {AutoBattleCardType::Coin, 500}}});
    }
};

TEST_F(AutoBattleTests, ShowsTheWayToItsOpeningOnItsButton) {
    Play("table Battler.Battler Battle_Mountain,1,1,Mountain,10");
    GoToTheTable();
    const auto width = [this] {
        return Event()->Button()->Actor()->Holder().Find("Body/Progress/Fill")->Rect()->SizeDelta().x;
    };
    EXPECT_EQ(width(), 0);
    Event()->FoldEventProgressService().IncreaseProgress(7);
    Run(1);
    EXPECT_NEAR(width(), 0.7f * 138, 0.1f);
    Event()->FoldEventNakamaSaveLoadService().Save();
    Run(1);
    Game->Restart(false);
    GoToTheTable();
    EXPECT_NEAR(width(), 0.7f * 138, 0.1f);
}

TEST_F(AutoBattleTests, CountsALostHandOnceWheneverTheGameIsKilled) {
    Play("table Battler.Battler Battle_Mountain,1,1,Mountain,100");
    GoToTheTableAfterTheFirstHands();
    for (int hand = 1; hand <= 12; ++hand) {
        Play("hand OverDraw");
        Play("tap DeckView");
        Run(0.3 * hand);
        Game->Restart(true);
        GoToTheTable();
        EXPECT_EQ(Event()->FoldEventProgressService().GoalOpenFoldEvent(), hand);
        EXPECT_EQ(Swords(), hand);
    }
}

TEST_F(AutoBattleTests, TellsThatAHandIsLostOnlyWhenItFolds) {
    GoToTheTableAfterTheFirstHands(); // two folded hands open the battle
    bool isOpen = false;
    const auto opening =
        Event()->FoldEventProgressService().OnFoldEventOpen().Subscribe([&isOpen](bool) { isOpen = true; });
    for (const bool isLast : {false, true}) {
        Play("hand OverDraw");
        Play("tap DeckView");
        Run(0.8);
        EXPECT_EQ(Event()->FoldEventProgressService().GoalOpenFoldEvent(), isLast ? 2 : 1);
        EXPECT_FALSE(isOpen);
        Run(6);
        EXPECT_EQ(isOpen, isLast);
    }
}

TEST_F(AutoBattleTests, SharesDamageAmongThoseWhoStandInFront) {
    DealOnly({AutoBattleCardType::AttackOne, AutoBattleCardType::Coin, AutoBattleCardType::Coin}, 100);
    Start(100);
    const auto enemy = [](const char* name, std::int64_t health, int position) {
        return AutoBattleEnemySaveData{
            .Health = health, .MaxHealth = health, .MonsterName = name, .Position = position};
    };
    const auto healthAfter = [&](std::vector<AutoBattleEnemySaveData> enemies) {
        Battle().EnemiesSaveData = std::move(enemies);
        std::vector<std::int64_t> health;
        for (const AutoBattleHit& hit : Of<AutoBattleTurnService>().Play().Hits)
            health.push_back(hit.Enemy.Health);
        Run(1);
        return health;
    };
    // The golems take their own 25 each and what was meant for those behind them.
    EXPECT_THAT(healthAfter({enemy("Golem", 30, 0), enemy("Golem", 100, 1), enemy("Brute", 90, 2),
                             enemy("Brute", 90, 3)}),
                ElementsAre(0, 75));
    EXPECT_THAT(healthAfter({enemy("Brute", 40, 0), enemy("Mimic", 200, 1)}), ElementsAre(0, 150));
    EXPECT_THAT(healthAfter({enemy("Mimic", 500, 0)}), ElementsAre(400));
    EXPECT_EQ(MoneyIn(Battle().BagRewards) % 1000, 0) << "two coins in each turn";
}

TEST_F(AutoBattleTests, MakesDealsComeAsOftenAsItIsTold) {
    EXPECT_NEAR(AutoBattleCombinationDropper::GetScalingFactor(5, 10), 0.28, 0.001);
    Start(0);
    auto& dropper = Of<AutoBattleCombinationDropper>();
    const Config<AutoBattleCombinationDropperConfig> config;
    int rare = 0, sinceLast = 0;
    constexpr int deals = 20000;
    for (int deal = 0; deal < deals; ++deal)
        if (++sinceLast; dropper.CanDropRareCombination()) {
            ASSERT_LE(sinceLast, config->MaxCardsForCombination);
            ++rare;
            sinceLast = 0;
        }
    EXPECT_NEAR(double(deals) / rare, config->AverageCards, 0.15);
    const std::vector<Combination> halves{{{AutoBattleCardType::Coin}, 0.5f},
                                          {{AutoBattleCardType::AttackOne}, 0.5f}};
    int coins = 0;
    for (int deal = 0; deal < deals; ++deal)
        coins += dropper.GetCombinations(halves).front() == AutoBattleCardType::Coin;
    EXPECT_NEAR(double(coins) / deals, 0.5, 0.02);
}

TEST_F(AutoBattleTests, OffersTheBetsThatTheSwordsReach) {
    Start(50); // steps at 0, 10, 40, 120 and 400 swords
    auto& bet = Of<AutoBattleMultiplySpinService>();
    std::vector<int> bets{bet.CurrentValue()};
    for (int press = 0; press < 4; ++press) {
        bet.IncrementValue();
        bets.push_back(bet.CurrentValue());
    }
    EXPECT_THAT(bets, ElementsAre(1, 2, 5, 1, 2));
    bet.IncrementValue();
    EXPECT_TRUE(bet.IsMaxLevel());
    Get<Rewards::Wallet>().FoldCurrency.Sub(47, {"test"});
    Run(1);
    bet.UpdateValue();
    EXPECT_EQ(bet.CurrentValue(), 1) << "three swords don't pay more";
}

TEST_F(AutoBattleTests, TearsABlockerAwayInStages) {
    Config<AutoBattleBlockersConfig>().Replace({.CountForDestroyStage = {3, 2, 1}});
    Start(5);
    auto& slots = Of<DisablePlaceHolderService>();
    EXPECT_FALSE(slots.TapToDestroyBlocker(1).IsHit);
    Battle().BlockersIndexes = {2, 1};
    int taps = 0;
    while (!slots.TapToDestroyBlocker(1).IsDestroyed)
        ASSERT_LT(++taps, 10);
    EXPECT_EQ(taps + 1, 6);
    EXPECT_THAT(slots.FreeSlots(), ElementsAre(0, 1));
    EXPECT_EQ(Of<AutoBattleTurnService>().Play().Cards.size(), 2u) << "no card for a blocked slot";
}

TEST_F(AutoBattleTests, CountsTheBlockersThatWereTornAwaySinceThePlayerCameIn) {
    Start(5);
    for (int visit = 0; visit < 2; ++visit) {
        Battle().BlockersIndexes = {0, 1};
        EnterBattle();
        for (const int slot : {0, 1})
            while (Of<DisablePlaceHolderService>().TapToDestroyBlocker(slot).IsHit)
                ;
        Run(1);
        EXPECT_EQ(StoredBattle().IndexRewardBlocker, 2);
        Leave(5);
    }
}

TEST_F(AutoBattleTests, SendsASplashToTheFirstFreeSlotWhicheverItBlocks) {
    Start(5);
    std::set<int> blocked;
    for (int attack = 0; attack < 30; ++attack) {
        Battle().BlockersIndexes = {0};
        Battle().EnemiesSaveData = {
            {.Health = 50, .ReceivedDamage = 1, .MonsterName = "Wisp", .AttackTargetsCount = 1}};
        const auto splash = Of<AutoBattleEnemyAttackService>().TryAttack();
        ASSERT_TRUE(splash);
        EXPECT_EQ(splash->SplashSlot, 1);
        blocked.insert(splash->BlockedSlots.begin(), splash->BlockedSlots.end());
    }
    EXPECT_THAT(blocked, ElementsAre(1, 2));
}

TEST_F(AutoBattleTests, ShowsTheLevelsOwnSumUntilTheWheelHasTurned) {
    Play("table CoefficientBalance.Game 1,1.37,1");
    Config<AutoBattleWheelConfig>().Replace({.Multipliers = {3, 3, 3, 3, 3, 3}});
    Start(1);
    Battle().LevelIndex = 4;
    Battle().IsLevelWon = true;
    Play("tap AutoBattleFoldButton");
    Play("until StartButton 20");
    EXPECT_EQ(Play("text AutoBattleFortuneWheelPanel/Reward/Count"), "16 000"); // 12000 * 1.37, rounded
    Play("tap StartButton");
    Play("gone AutoBattleFortuneWheelPanel 20");
    EXPECT_EQ(MoneyIn(Battle().BagRewards), 3 * 16'000);
}

TEST_F(AutoBattleTests, RaisesTheBetOfTheNextTurnWhileOneIsPlayed) {
    DealOnly({AutoBattleCardType::Coin, AutoBattleCardType::Coin, AutoBattleCardType::Coin}, 1);
    Start(20);
    EnterBattle();
    Play("tap Deck");
    Run(0.5);
    Play("tap Board/Bet");
    Run(8);
    EXPECT_EQ(Swords(), 19);
    Play("tap Deck");
    Run(8);
    EXPECT_EQ(Swords(), 17);
}

// By itself the next turn would cost the full bet for fewer cards.
TEST_F(AutoBattleTests, LeavesTheNextTurnToThePlayerWhenAMonsterAttacks) {
    DealOnly({AutoBattleCardType::AttackOne, AutoBattleCardType::Coin, AutoBattleCardType::Coin}, 1);
    Start(50);
    for (const char* monster : {"Brute", "Wisp", "Shaman"}) {
        Battle().BlockersIndexes.clear();
        Battle().EnemiesSaveData = {{.Health = 5000,
                                     .MaxHealth = 5000,
                                     .ReceivedDamage = 1,
                                     .MonsterName = monster,
                                     .AttackTargetsCount = 1}};
        Of<AutoBattleSaveLoadService>().Save();
        Run(1);
        EnterBattle();
        const auto& autoRoll = Get<Boot::IGameModesService>()
                                   .AutoBattle()
                                   ->Resolve<Features::BlackJack::IAutoRollService>()
                                   ->AutoRollEnabled();
        const int turn = Battle().Turn;
        Play("press Deck");
        Run(1.5);
        Play("release");
        EXPECT_TRUE(autoRoll.Value()) << monster;
        Run(15);
        EXPECT_FALSE(autoRoll.Value()) << monster;
        EXPECT_EQ(Battle().Turn, turn + 1) << monster;
        Game->Restart(true);
        GoToTheTable();
    }
}

// Each sword buys one turn, and what lies in the bag is paid once, whenever the game is killed.
TEST_F(AutoBattleTests, LosesNothingWhateverMomentItIsKilledAt) {
    constexpr int swords = 200;
    Start(swords);
    for (int moment = 0; moment < 12; ++moment) {
        EnterBattle();
        Tap({"CollectButton", "Take", "StartButton"}); // of a level that was won when the game was killed
        Run(8);
        Tap({"Slot1", "Slot2", "Slot3", "Slot1", "Slot2", "Slot3", "Slot1", "Slot2", "Slot3", "Deck"});
        Run(0.03 + 0.21 * moment);
        Game->Restart(true);
        GoToTheTable();
        Run(1);
        EXPECT_EQ(Swords(), swords - Battle().Turn) << "killed at moment " << moment;
    }
    EXPECT_GE(Battle().Turn, 10);
    for (int moment = 0; moment < 8; ++moment) {
        EnterBattle();
        for (int turn = 0; turn < 3; ++turn)
            PlayTurn();
        std::erase_if(Battle().BagRewards, [](const auto& reward) { // a chest would pay coins of its own
            return dynamic_cast<Rewards::MoneyReward*>(reward.get()) == nullptr;
        });
        Of<AutoBattleSaveLoadService>().Save();
        Run(0.1);
        const std::int64_t won = MoneyIn(Battle().BagRewards), before = Coins();
        Tap({"ExitButton"});
        Run(0.05 + 0.3 * moment);
        Game->Restart(true);
        GoToTheTable();
        Run(1);
        RunUntilPaid();
        Run(2);
        EXPECT_EQ(Coins(), before + won) << "killed at moment " << moment;
        EXPECT_THAT(Battle().BagRewards, IsEmpty());
    }
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(AutoBattleTests, NeverAsksAgainForABetThatIsPaid) {
    Start(20);
    EnterBattle();
    PlayTurn();
    EXPECT_TRUE(HasPaidFor("AutoBattleSpins"));
    Game->Restart(true);
    GoToTheTable();
    EXPECT_FALSE(HasPaidFor("AutoBattleSpins"));
}

// TURNS=10000 plays that many. The line fails, the game is closed and killed, and the battle is always one
// that was played: with its monsters, its bag and as many swords as its turns have left.
TEST_F(AutoBattleTests, AddsUpOverManyTurnsWithTroubles) {
    const int turns = NumberFromOutside("TURNS", 150);
    const int swords = 2 * turns;
    Start(swords);
    struct Moment {
        int Level;
        std::size_t Enemies;
        std::int64_t Coins;
        bool operator==(const Moment&) const = default;
    };
    const auto momentOf = [](const AutoBattleSaveData& battle) {
        return Moment{battle.LevelIndex, battle.EnemiesSaveData.size(), MoneyIn(battle.BagRewards)};
    };
    std::map<int, std::vector<Moment>> played; // by the turn
    engine::Random chance(5);
    for (int turn = 0; turn < turns; ++turn) {
        if (Battle().IsLevelWon)
            Of<AutoBattleLevelCompleteService>().Complete(
                Of<AutoBattleLevelCompleteService>().LevelRewards());
        if (std::exchange(Battle().IsFinish, false))
            Of<AutoBattleLevelService>().StartAgain();
        Of<AutoBattleLevelService>().BuildLevel();
        if (turn % 50 == 49) {
            Of<AutoBattleRewardGiver>().GiveOutBag();
        }
        for (int slot = 0; slot < DisablePlaceHolderService::SlotCount; ++slot)
            while (Of<DisablePlaceHolderService>().TapToDestroyBlocker(slot).IsHit)
                ;
        if (chance.Fraction() < 0.1)
            Play("server lose 1");
        played[Battle().Turn].push_back(momentOf(Battle()));
        Of<AutoBattleTurnService>().Play();
        played[Battle().Turn].push_back(momentOf(Battle()));
        Run(chance.Real(0, 0.6f));
        if (chance.Fraction() > 0.08) {
            Game->Running().Loop().RunUntil(
                [this] { return Of<AutoBattleTurnService>().Payment().IsFinished(); });
            continue;
        }
        Game->Restart(chance.Fraction() < 0.7);
        const AutoBattleSaveData left = StoredBattle(); // before its bag is given out
        EXPECT_TRUE(std::ranges::count(played[left.Turn], momentOf(left))) << "turn " << left.Turn;
        GoToTheTable();
        Run(2);
        ASSERT_EQ(Swords(), swords - Battle().Turn);
    }
    Run(2);
    EXPECT_EQ(Swords(), swords - Battle().Turn);
    EXPECT_GT(Battle().Turn, turns * 9 / 10);
}

TEST_F(AutoBattleTests, KeepsUpWithAPlayerInAHurry) {
    Start(100);
    EnterBattle();
    for (int turn = 0; turn < 6; ++turn) {
        PlayTurn(); // and whatever comes between two turns
        Tap({"Slot1", "Slot2", "Slot3", "Slot1", "Slot2", "Slot3", "Slot1", "Slot2", "Slot3", "Deck"});
        const int shown = Battle().Turn;
        double seconds = 0;
        for (; Battle().Turn == shown && !Battle().IsLevelWon && seconds < 10; seconds += 0.1) {
            Tap({"Slot1", "Slot2", "Slot3", "Deck"});
            Run(0.1);
        }
        EXPECT_LT(seconds, 1.5) << "until the next turn";
        Run(8);
    }
}

TEST_F(AutoBattleTests, RemembersATapThatComesWhenTheTurnWasSeen) {
    DealOnly({AutoBattleCardType::Coin, AutoBattleCardType::Coin, AutoBattleCardType::Coin}, 1);
    Start(100);
    EnterBattle();
    for (const auto& [secondsAfterTheTap, turns] : {std::pair(0.4, 1), std::pair(1.4, 2)}) {
        const int before = Battle().Turn;
        Play("tap Deck");
        Run(secondsAfterTheTap);
        Play("again");
        Run(5);
        EXPECT_EQ(Battle().Turn - before, turns) << secondsAfterTheTap;
    }
}

TEST_F(AutoBattleTests, FightsByItselfForAFingerThatComesDuringATurnAndStays) {
    DealOnly({AutoBattleCardType::Coin, AutoBattleCardType::Coin, AutoBattleCardType::Coin}, 1);
    Start(100);
    EnterBattle();
    Play("tap Deck");
    Run(0.5);
    Play("press Deck");
    Run(8);
    Play("release");
    const std::int64_t swords = Swords();
    EXPECT_LT(swords, 99);
    Run(8);
    EXPECT_LT(Swords(), swords);
}

TEST_F(AutoBattleTests, SpendsNothingMoreByItselfOnceThePlayerTouchesSomethingElse) {
    DealOnly({AutoBattleCardType::Coin, AutoBattleCardType::Coin, AutoBattleCardType::Coin}, 1);
    Start(100);
    for (const char* touch : {"tap RulesButton", "tap Bag/Button", "tap Board/Bet"}) {
        EnterBattle();
        const int before = Battle().Turn;
        Play("press Deck");
        const auto playsByItself = [&] { return Battle().Turn > before + 1; };
        ASSERT_TRUE(Game->Running().Loop().RunUntil(playsByItself, 30)) << touch;
        Play("release");
        Play(touch);
        const int turn = Battle().Turn;
        Run(15);
        EXPECT_EQ(Battle().Turn, turn) << touch;
        Game->Restart(true);
        GoToTheTable();
    }
}

// Taps whatever can be tapped until the moment comes, leaves, and goes on from there the next time.
TEST_F(AutoBattleTests, CanBeLeftAndEnteredAgainAtEveryMoment) {
    constexpr int swords = 300;
    DealOnly({AutoBattleCardType::AttackOne, AutoBattleCardType::AttackOne, AutoBattleCardType::Coin}, 40);
    Start(swords);
    std::set<std::type_index> states; // in which it was left
    for (int moment = 0; moment < 32; ++moment) {
        Play("tap AutoBattleFoldButton");
        ASSERT_TRUE(RunTo(GlobalState::LoadAutoBattleState));
        for (int step = 0; step < moment; ++step) {
            Run(0.13);
            Tap({"Slot1", "Slot2", "Slot3", "Deck", "CollectButton", "Take", "StartButton"});
        }
        if (const auto& machine = Get<Boot::IGameModesService>().AutoBattle();
            machine && machine->ActiveState())
            states.insert(*machine->ActiveState());
        SCOPED_TRACE(moment);
        Leave(swords);
        if (Battle().LevelIndex > 4)
            Of<AutoBattleLevelService>().StartAgain();
    }
    EXPECT_GE(states.size(), 5u);
    EXPECT_THAT(Log.Errors, IsEmpty());
}

// Plays on until the battle is in a state in which it wasn't left yet. In the last one it leaves by itself.
TEST_F(AutoBattleTests, CanBeLeftAndEnteredAgainInEveryState) {
    constexpr int swords = 3000;
    DealOnly({AutoBattleCardType::AttackOne, AutoBattleCardType::AttackOne, AutoBattleCardType::Coin}, 90);
    Start(swords);
    std::set<std::type_index> states;
    const auto isInNewState = [&] {
        const auto& machine = Get<Boot::IGameModesService>().AutoBattle();
        return machine && machine->ActiveState() && states.insert(*machine->ActiveState()).second;
    };
    while (true) {
        SCOPED_TRACE(states.size());
        Play("tap AutoBattleFoldButton");
        ASSERT_TRUE(RunTo(GlobalState::LoadAutoBattleState));
        int frame = 0;
        while (!isInNewState()) {
            ASSERT_LT(++frame, 10'000) << "it stands still";
            if (frame % 10 == 0)
                Tap({"Slot1", "Slot2", "Slot3", "Deck", "CollectButton", "Take", "StartButton"});
            Run(engine::FrameLoop::UsualFrame);
        }
        if (states.contains(typeid(AutoBattleCompleteBiomeState)))
            break;
        Leave(swords);
    }
    EXPECT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    EXPECT_GE(states.size(), 7u);
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(AutoBattleTests, LeadsBackToTheTableWhenItsTimeIsOverOnTheWayIn) {
    for (double seconds = 0; seconds < 2; seconds += 0.15) {
        Game->Restart(true);
        Start(5);
        Play("tap AutoBattleFoldButton");
        Run(seconds);
        Play("event end Battler");
        Run(10);
        Play("gone AutoBattleLoadingPanel 20");
        EXPECT_TRUE(RunTo(GlobalState::LoadBlackJackState)) << seconds;
        EXPECT_THAT(std::exchange(Log.Errors, {}), IsEmpty()) << seconds;
    }
}

TEST_F(AutoBattleTests, GoesOnWithoutAMonsterThatIsUnknown) {
    Start(5);
    Battle().EnemiesSaveData = {{.Health = 5, .MaxHealth = 5, .MonsterName = "Nobody"},
                                {.Health = 5, .MaxHealth = 5, .MonsterName = "Mimic", .Position = 1}};
    EnterBattle();
    EXPECT_EQ(Battle().EnemiesSaveData.size(), 1u);
    Play("tap Deck");
}

TEST_F(AutoBattleTests, StartsAgainFromTheFirstLevelWithWhatWasWon) {
    Start(5);
    Battle() = {.LevelIndex = 4, .AutoBattleID = Battle().AutoBattleID};
    Of<AutoBattleRewardGiver>().AddCoins(700);
    EnterBattle();
    Get<Boot::IGameModesService>().AutoBattle()->EnterState<AutoBattleReloadBiome>();
    Run(2);
    EXPECT_EQ(Battle().LevelIndex, 0);
    EXPECT_EQ(MoneyIn(Battle().BagRewards), 700);
    Play("tap Deck");
}

TEST_F(AutoBattleTests, LeadsBackToTheTableWhenItCannotOpen) {
    Start(5);
    Config<AutoBattleLevelConfiguration>().Replace({});
    Play("tap AutoBattleFoldButton");
    ASSERT_TRUE(RunTo(GlobalState::LoadAutoBattleState));
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Play("gone AutoBattleLoadingPanel 20");
    Run(1);
    Play("tap AutoBattleFoldButton");
}

TEST_F(AutoBattleTests, PaysTheBagWhenItsTimeIsOver) {
    Start(50);
    EnterBattle();
    Play("tap Deck");
    Run(0.5);
    Of<AutoBattleRewardGiver>().AddCoins(7000);
    const std::int64_t won = MoneyIn(Battle().BagRewards), before = Coins();
    Play("clock 2030-05-22 00:00:01"); // in the middle of a turn
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Run(3);
    RunUntilPaid();
    Run(2);
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState)); // anew, after so long a sleep
    EXPECT_FALSE(Event());
    EXPECT_EQ(Coins(), before + won);
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(AutoBattleTests, EndsWithItsLastLevel) {
    DealOnly({AutoBattleCardType::AttackOne, AutoBattleCardType::AttackOne, AutoBattleCardType::Coin}, 5000);
    Start(100);
    EnterBattle();
    const auto isPaid = [this] { return Get<Ui::IPanelService>().IsOpen(Global::PanelName::RewardsPanel); };
    int turns = 0;
    for (; !Game->Running().Loop().RunUntil(isPaid, 8) && turns < 40; ++turns)
        PlayTurn(0);
    EXPECT_GE(turns, 10) << "a turn for each level";
    EXPECT_GT(Swords(), 0);
    Play("until LastRewardsTitle/Swords 1"); // which tells that they are kept
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Run(5);
    EXPECT_FALSE(Event());
    Game->Restart(false);
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Run(3);
    EXPECT_FALSE(Event()) << "it was won already";
    EXPECT_FALSE(Log.Has("Panel presenter not found")) << "a panel was closed under a wrong name";
    EXPECT_THAT(Log.Errors, IsEmpty());
}

}
