#include "blackjack/TableGame.hpp"

#include "boot/modes/GameModes.hpp"
#include "features/blackjack/IAutoRollService.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenario.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenarioService.hpp"
#include "features/blackjack/IBlackJackInputToUIService.hpp"
#include "features/blackjack/IBlackJackRuntimeService.hpp"
#include "features/blackjack/bets/INextDeckStorage.hpp"
#include "features/blackjack/cards/ICombosCalculator.hpp"
#include "features/blackjack/decks/CardsToDraw.hpp"
#include "features/blackjack/decks/DeckStorage.hpp"
#include "features/blackjack/scenarios/BlackJackShowSinglePanelScenario.hpp"
#include "features/blackjack/scene/BlackJackInstaller.hpp"
#include "features/blackjack/states/BlackJackAwaitEventRewardsState.hpp"
#include "features/blackjack/states/BlackJackCleanupState.hpp"
#include "features/blackjack/states/BlackJackGameLoopState.hpp"
#include "features/blackjack/states/BlackJackTutorialAutoRollState.hpp"
#include "features/blackjack/states/BlackJackTutorialNextDeckState.hpp"
#include "features/blackjack/states/BlackJackTwentyOneRewardState.hpp"
#include "features/blackjack/states/BlackJackVictoryState.hpp"
#include "features/blackjack/states/BlackJackWaitForEnergyState.hpp"
#include "features/blackjack/views/BlackJackViewsInstaller.hpp"
#include "features/progression/IQuestService.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"
#include "presentation/tutorial/ITutorialService.hpp"
#include "ui/loading/BlackScreenPanel.hpp"
#include "ui/loading/GameLoadingPanel.hpp"
#include "ui/panels/IPanelService.hpp"

using namespace engine;
using namespace Features::BlackJack;
using Boot::GlobalState;
using Features::GlobalEvents::ContentType;
using Presentation::StageId;
using HandTests = TableGame;

namespace {

struct Purse {
    std::int64_t Money = 0, Energy = 0, Shields = 0;
    bool operator==(const Purse&) const = default;
};
void PrintTo(const Purse& purse, std::ostream* out) {
    *out << purse.Money << " coins, " << purse.Energy << " energy, " << purse.Shields << " shields";
}

class FailingPopup final : public Object, public IBlackJackCustomRewardsScenario {
public:
    Task<> Apply(CancellationToken) override {
        co_await NextFrame();
        throw std::runtime_error("torn");
    }
    bool CanBePlayed() override { return true; }
};

// A player who has seen his first hands and what they pay, before the next lesson.
class Lessons : public TableGame {
protected:
    Lessons() {
        SkipTutorials(false);
        StartGame();
        Loop().Run(5);
        for (const StageId stage : {StageId::BlackJack, StageId::BlackJackRules})
            Get<Presentation::ITutorialService>().CompleteTutorial(stage);
        Draw();
    }
    void Draw() {
        TapDeck();
        Loop().Run(0.5);
        WaitUntil([this] { return Table<IDeckClickController>().IsCanBePressed(); });
    }
};

void InstallTornTable(Scope& scope) {
    InstallBlackJackViews(scope);
    scope.Unbind<ICombosCalculator>();
}

}

TEST_F(HandTests, PaysEachOfTheFirstHands) {
    const std::pair<const char*, Purse> hands[]{
        {"king, eight", {500, -1, 0}},     {"queen, ten", {1500, -1, 0}},
        {"ten, six, five", {5000, -1, 0}}, {"two nines", {0, 5 - 1, 0}},
        {"seven, king, six", {0, -1, 0}},  {"jack, nine", {800, -1, 0}},
        {"two tens", {0, -1, 1}},          {"eight, three, king", {5000, -1, 0}},
    };
    Start();
    for (const auto& [cards, won] : hands) {
        const Purse before{Stored("money"), Stored("energy"), Stored("shields")};
        PlayHand();
        const Purse change{Stored("money") - before.Money, Stored("energy") - before.Energy,
                           Stored("shields") - before.Shields};
        EXPECT_EQ(change, won) << cards;
    }
    const std::int64_t before = Stored("money");
    TapDeck();
    EXPECT_TRUE(Loop().RunUntil(
        [this] { return Get<Boot::IGameStateMachine>().CurrentState() == GlobalState::LoadBiomeAttack; },
        10));
    EXPECT_EQ(Stored("money"), before + 12'000) << "two jacks";
    EXPECT_TRUE(Get<DeckStorage>().TutorialDeckCompleted());
    EXPECT_TRUE(Log.Errors.empty()) << testing::PrintToString(Log.Errors);
}

TEST_F(HandTests, TurnsShieldsWithoutRoomIntoEnergy) {
    Start();
    Get<Rewards::Wallet>().Shields.Set(2, {"Test"});
    Loop().Run(0.1);
    auto& bet = Get<INextDeckStorage>();
    bet.SetBetForSimulator(3);
    ASSERT_EQ(bet.GetMultiplierData().RewardMultiplier, 3);
    Table<CardsToDraw>().Cards = {{.CardId = 110, .CardValue = {10, 0}},
                                  {.CardId = 210, .CardValue = {10, 0}}};
    const std::int64_t energy = Stored("energy");
    PlayHand();
    EXPECT_EQ(Stored("shields"), 3);
    EXPECT_EQ(Stored("energy"), energy - 3 + 2);
}

TEST_F(HandTests, DealsNothingWhenTheBetIsRefused) {
    Start();
    const std::int64_t energy = Stored("energy"), money = Stored("money");
    const std::vector<CardData> cards = Table<CardsToDraw>().Cards;
    Line.Refuse("update_wallet", 1);
    PlayHand();
    EXPECT_EQ(Stored("energy"), energy);
    EXPECT_EQ(Stored("money"), money);
    EXPECT_EQ(Table<CardsToDraw>().Cards, cards);
    EXPECT_TRUE(Log.Has("Can remove energy to draw card"));
    PlayHand();
    EXPECT_EQ(Stored("money"), money + 500);
}

TEST_F(HandTests, BooksTheWinWithTheStakeAndShowsItAtItsMoment) {
    Start();
    const std::int64_t money = Stored("money");
    const auto& shown = Get<Rewards::Wallet>().Money.Balance;
    TapDeck();
    Loop().Run(0.2);
    EXPECT_EQ(Stored("money"), money + 500);
    EXPECT_EQ(shown, money);
    WaitForTap();
    EXPECT_EQ(shown, money + 500);
}

TEST_F(HandTests, DealsAPaidHandWhateverBecomesOfThoseWhoHearOfIt) {
    Start();
    auto& quests = Get<Features::Progression::IQuestService>().QuestUpdate();
    const std::int64_t money = Stored("money"), energy = Stored("energy");
    int cards = 0;
    Subscriptions listeners;
    listeners += quests.Subscribe([](auto...) { throw std::runtime_error("deaf to cards"); });
    listeners += quests.Subscribe([](auto...) { throw Cancelled(); }); // as of an event that has just ended
    listeners += quests.Subscribe([&cards](auto, int count) { cards += count; });
    listeners += Get<Rewards::Wallet>().Energy.Balance.OnValueChanged(
        [](std::int64_t) { throw std::runtime_error("deaf to energy"); });
    PlayHand();
    EXPECT_EQ(cards, 2);
    EXPECT_EQ(Stored("money"), money + 500);
    EXPECT_TRUE(Log.Has("deaf to cards"));
    EXPECT_TRUE(Log.Has("deaf to energy"));
    PlayHand();
    EXPECT_EQ(Stored("money"), money + 500 + 1500) << "the next hand";
    EXPECT_EQ(Stored("energy"), energy - 2);
}

TEST_F(HandTests, PaysAPairWithAGameWhenItIsDrawn) {
    Start();
    Table<Markov::BlackJackMarkovProcessData>().Result = UniqueResultType::Jacks;
    Table<CardsToDraw>().Cards = {{.CardId = 111, .CardValue = {10, 0}},
                                  {.CardId = 211, .CardValue = {10, 0}}};
    const std::int64_t money = Stored("money");
    const auto visit = [this](GlobalState mode) {
        Get<Boot::IGameStateMachine>().EnterState(mode);
        Loop().Run(3);
        Get<Boot::IGameStateMachine>().EnterState(GlobalState::LoadDefaultState);
        WaitForTap();
    };
    visit(GlobalState::LoadBuildMetaState);
    EXPECT_EQ(Stored("money"), money) << "nobody has drawn the hand";
    TapDeck();
    Loop().Run(0.2);
    EXPECT_EQ(Stored("money"), money + 12'000);
    EXPECT_EQ(Get<Rewards::Wallet>().Money.Balance, money);
    WaitUntil(
        [this] { return Get<Boot::IGameStateMachine>().CurrentState() == GlobalState::LoadBiomeAttack; });
    Loop().Run(3);
    visit(GlobalState::LoadBiomeAttack); // without a shot
    EXPECT_EQ(Stored("money"), money + 12'000);
    EXPECT_EQ(Get<Rewards::Wallet>().Money.Balance, money + 12'000);
}

TEST_F(HandTests, PaysAPlainTotalWhenItsGameCantSayWhatItPays) {
    const Boot::GameMode attack = Boot::GameModes::Of(GlobalState::LoadBiomeAttack);
    Boot::GameMode broken = attack;
    broken.Coins = [](engine::Scope&) -> std::int64_t { throw std::out_of_range("no row"); };
    Boot::GameModes::Add(broken);
    Start();
    Table<Markov::BlackJackMarkovProcessData>().Result = UniqueResultType::Jacks;
    Table<CardsToDraw>().Cards = {{.CardId = 111, .CardValue = {10, 0}},
                                  {.CardId = 211, .CardValue = {10, 0}}};
    const std::int64_t money = Stored("money");
    PlayHand();
    EXPECT_EQ(Stored("money"), money + 1500);
    EXPECT_TRUE(Log.Has("The game of Jacks can't be paid"));
    Boot::GameModes::Add(attack);
}

TEST_F(HandTests, FoldsForTheEventThatIsLeftWhenAnotherEnds) {
    Start();
    auto& table = Table<IBlackJackRuntimeService>();
    const auto screen = Get<Ui::IPanelService>().GetPanel(Global::PanelName::BlackjackGamePanel);
    const auto menu = Get<Ui::IPanelService>().GetPanel(Global::PanelName::CommonPanel);
    const auto first = table.AddFoldButton(screen);
    auto second = table.AddFoldButton(menu);
    EXPECT_EQ(table.FoldButton(), menu);
    second = {};
    EXPECT_EQ(table.FoldButton(), screen);
}

TEST_F(HandTests, PaysTheHandOfAPlayerWhoLeavesBeforeTheCards) {
    Start();
    const std::int64_t energy = Stored("energy"), money = Stored("money");
    Line.DelaySeconds = 1;
    TapDeck();
    Loop().Run(0.2);
    Get<Boot::IGameStateMachine>().EnterState(GlobalState::LoadBuildMetaState);
    Loop().Run(5);
    EXPECT_TRUE(IsIn<BlackJackCleanupState>()) << "a late answer brought the hand back";
    EXPECT_EQ(Stored("energy"), energy - 1);
    EXPECT_EQ(Get<Rewards::Wallet>().Money.Balance, money + 500);

    Line.DelaySeconds = 0;
    Get<Boot::IGameStateMachine>().EnterState(GlobalState::LoadDefaultState);
    WaitForTap();
    PlayHand();
    EXPECT_EQ(Stored("money"), money + 500 + 1500) << "the next hand";
}

TEST_F(HandTests, PaysTheStakeBeforeTheSavesThatWait) {
    Start();
    const std::int64_t energy = Stored("energy");
    Line.DelaySeconds = 1;
    for (const char* save : {"first", "second", "third", "fourth"})
        Get<BackEnd::INakamaService>().Requests().WriteStorageObjects("{}", "Test", save);
    TapDeck();
    Loop().Run(2.2);
    EXPECT_EQ(Stored("energy"), energy - 1);
}

TEST_F(HandTests, DrawsForATapThatComesBeforeTheDeckIsReady) {
    StartGame();
    WaitFor<BlackJackAwaitEventRewardsState>();
    const std::int64_t energy = Stored("energy");
    const auto finger = Table<IDeckViewService>().DeckView()->ResolveMonoComponent<Ui::ClicksHandler>();
    finger->PointerDown.Raise();
    finger->PointerUp.Raise();
    Loop().Run(1);
    EXPECT_EQ(Stored("energy"), energy - 1);
    WaitForTap();
    Loop().Run(5);
    EXPECT_EQ(Stored("energy"), energy - 1) << "one tap, one hand";
}

TEST_F(HandTests, DrawsTheNextHandForATapThatComesWhenTheLastCardsHaveGone) {
    Start();
    Table<CardsToDraw>().Cards = {{.CardId = 108, .CardValue = {8, 0}},
                                  {.CardId = 203, .CardValue = {3, 0}},
                                  {.CardId = 113, .CardValue = {10, 0}}}; // 21
    TapDeck();
    WaitFor<BlackJackTwentyOneRewardState>();
    const std::int64_t energy = Stored("energy");
    const auto finger = Table<IDeckViewService>().DeckView()->ResolveMonoComponent<Ui::ClicksHandler>();
    const auto tapAfter = [&](double seconds) {
        Loop().Run(seconds);
        finger->PointerDown.Raise();
        finger->PointerUp.Raise();
    };
    tapAfter(0.1); // on the cards
    tapAfter(0.6);
    WaitForTap();
    Loop().Run(0.2);
    EXPECT_EQ(Stored("energy"), energy - 1);
}

TEST_F(HandTests, DrawsTheNextHandForATapThatComesOnceItsValueWasRead) {
    Start();
    const auto finger = Table<IDeckViewService>().DeckView()->ResolveMonoComponent<Ui::ClicksHandler>();
    for (const auto& [secondsAfterTheTap, hands] : {std::pair(0.5, 1), std::pair(1.6, 2)}) {
        const std::int64_t energy = Stored("energy");
        TapDeck();
        Loop().Run(secondsAfterTheTap); // the cards still lie there
        finger->PointerDown.Raise();
        finger->PointerUp.Raise();
        Loop().Run(8);
        EXPECT_EQ(Stored("energy"), energy - hands) << secondsAfterTheTap;
        WaitForTap();
    }
}

TEST_F(HandTests, DrawsTheNextHandForATapOnOneThatASlowLineHasKept) {
    Start();
    const std::int64_t energy = Stored("energy");
    Server.Line().DelaySeconds = 1;
    TapDeck();
    WaitFor<BlackJackVictoryState>(); // its value was read long ago
    Loop().Run(0.1);
    const auto finger = Table<IDeckViewService>().DeckView()->ResolveMonoComponent<Ui::ClicksHandler>();
    finger->PointerDown.Raise();
    finger->PointerUp.Raise();
    Loop().Run(10);
    EXPECT_EQ(Stored("energy"), energy - 2);
}

TEST_F(HandTests, DealsOneHandForTwoTapsOnASlowLine) {
    Start();
    const std::int64_t energy = Stored("energy");
    Server.Line().DelaySeconds = 0.1;
    Server.Line().LoseAnswers(2);
    TapDeck();
    Loop().Run(1.4); // no card lies there yet
    const auto finger = Table<IDeckViewService>().DeckView()->ResolveMonoComponent<Ui::ClicksHandler>();
    finger->PointerDown.Raise();
    finger->PointerUp.Raise();
    Loop().Run(20);
    EXPECT_EQ(Stored("energy"), energy - 1);
}

TEST_F(HandTests, LowersABetThatTheEnergyCannotPay) {
    Start();
    Get<INextDeckStorage>().SetBetForSimulator(5);
    SetEnergy(4);
    const std::vector<CardData> cards = Table<CardsToDraw>().Cards;
    PlayHand();
    EXPECT_EQ(Stored("energy"), 4);
    EXPECT_LE(Get<INextDeckStorage>().GetMultiplierData().RewardMultiplier, 4);
    EXPECT_EQ(Table<CardsToDraw>().Cards, cards);
}

TEST_F(HandTests, DrawsByItselfAfterAHoldUntilTheEnergyIsGone) {
    Start();
    SetEnergy(3);
    HoldDeck();
    EXPECT_TRUE(Table<IAutoRollService>().AutoRollEnabled().Value());
    WaitFor<BlackJackWaitForEnergyState>();
    EXPECT_EQ(Stored("energy"), 0);
    EXPECT_FALSE(Table<IAutoRollService>().AutoRollEnabled().Value());
    EXPECT_TRUE(Table<IBlackJackInputToUIService>().CanInput());
    Get<Rewards::Wallet>().Energy.Add(5, {"Gift"});
    WaitForTap();
}

TEST_F(HandTests, DealsNothingBehindTheOfferOfEnergy) {
    Server.Line().Server.SetRow("Balance.Game", "100,10000,15,25,true,24000");
    Start();
    Driving::Driver player(*Game);
    for (const char* touch : {"tap Deck", "press Deck"}) {
        SetEnergy(1);
        TapDeck();
        player.Do("until BlackJackEnergyForProductPanel 10"); // by itself
        player.Do("run 1");
        player.Do("tap CloseButton");
        WaitFor<BlackJackWaitForEnergyState>();
        player.Do("run 1");
        player.Do(touch);
        player.Do("until BlackJackEnergyForProductPanel 1");
        Get<Rewards::Wallet>().Energy.Add(5, {"Gift"}); // which closes it
        player.Do("run 5");
        player.Do("release");
        player.Do("run 1");
        EXPECT_EQ(Stored("energy"), 5) << touch;
    }
}

TEST_F(HandTests, FoldsALostHandWhileAnEventCollectsThem) {
    Start();
    const auto button = Table<IBlackJackRuntimeService>().AddFoldButton(
        Get<Ui::IPanelService>().GetPanel(Global::PanelName::BlackjackGamePanel));
    Table<CardsToDraw>().Cards = {{.CardValue = {10, 0}}, {.CardValue = {9, 0}}, {.CardValue = {5, 0}}};
    PlayHand();
    EXPECT_EQ(Stored("fold_currency"), 1);
}

TEST_F(HandTests, ForgetsAPopupThatFails) {
    Start();
    auto& popups = *Machine().ResolveWithId<IBlackJackCustomRewardsScenarioService>(
        IBlackJackCustomRewardsScenarioService::PostRewardsScenario);
    popups.Keep(ContentType::Plinko, Make<FailingPopup>());
    PlayHand();
    EXPECT_FALSE(popups.AnyCanBePlayed());
    EXPECT_TRUE(Log.Has("The scenario for Plinko failed and is removed: torn"));
}

TEST_F(HandTests, ShowsAnOfferOnceBetweenTwoHands) {
    Start();
    auto& popups = *Machine().ResolveWithId<IBlackJackCustomRewardsScenarioService>(
        IBlackJackCustomRewardsScenarioService::PostRewardsScenario);
    constexpr auto panel = Global::PanelName::BlackjackRulesPanel;
    popups.Keep(ContentType::OfferPack, Machine().Container().Create<BlackJackShowSinglePanelScenario>(
                                            popups, ContentType::OfferPack, panel));
    TapDeck();
    Loop().Run(5);
    EXPECT_TRUE(Get<Ui::IPanelService>().IsOpen(panel));
    EXPECT_FALSE(Table<IDeckClickController>().IsCanBePressed());
    Get<Ui::IPanelService>().HidePanelWithAnimation(panel);
    WaitForTap();
    EXPECT_FALSE(popups.AnyCanBePlayed());
}

TEST_F(HandTests, ShowsTheRulesWhenAValuePaysNothing) {
    Server.Line().Server.SetTable("BlackJack.CardsCombinationsMoney", "CardLevel,Score,Money\n1,20,100");
    Start();
    auto& panels = Get<Ui::IPanelService>();
    panels.OpenPanelWithPresenter<Ui::IPanelPresenterLogic>(Global::PanelName::BlackjackRulesPanel);
    Loop().Run(1);
    EXPECT_TRUE(panels.IsOpen(Global::PanelName::BlackjackRulesPanel));
}

TEST_F(HandTests, TeachesANewPlayerInHisFirstHands) {
    SkipTutorials(false);
    StartGame();
    const auto isTaught = [this](StageId stage) {
        return Get<Presentation::ITutorialService>().GetTutorialStage(stage).IsCompleted;
    };
    const auto play = [this](std::string_view meanwhile = "run 1") {
        Loop().Run(5);
        TapDeck();
        Loop().Run(1);
        Driving::Driver(*Game).Do(meanwhile);
        Loop().Run(4);
    };
    Loop().Run(5);
    play();
    EXPECT_FALSE(isTaught(StageId::BlackJack));
    play();
    EXPECT_TRUE(isTaught(StageId::BlackJack));
    auto& panels = Get<Ui::IPanelService>();
    for (int hand = 0; hand < 3; ++hand) {
        Table<IBlackJackTable>().NextDeckPointerDown().Raise();
        Loop().Run(1);
        EXPECT_FALSE(panels.IsOpen(Global::PanelName::BlackScreenPanel));
        play(hand < 2 ? "run 1" : "tap MenuButton");
    }
    EXPECT_TRUE(panels.IsOpen(Global::PanelName::BlackScreenPanel));
    EXPECT_FALSE(panels.IsOpen(Global::PanelName::MenuPanel)); // the lesson has taken its place
    panels.OpenPanelWithPresenter<Ui::IPanelPresenterLogic>(Global::PanelName::BlackjackRulesPanel);
    Loop().Run(1);
    EXPECT_TRUE(isTaught(StageId::BlackJackRules));
    EXPECT_FALSE(panels.IsOpen(Global::PanelName::BlackScreenPanel));
}

TEST_F(Lessons, ComeBackWithThreeHandsWhenThePlayerOnlyDraws) {
    for (int hand = 0; hand < 3; ++hand, Draw())
        EXPECT_TRUE(IsIn<BlackJackTutorialAutoRollState>()) << hand;
    for (int hand = 0; hand < 3; ++hand, Draw())
        EXPECT_TRUE(IsIn<BlackJackTutorialNextDeckState>()) << hand;
    EXPECT_TRUE(IsIn<BlackJackGameLoopState>());
}

TEST_F(Lessons, EndOnceThePlayerHasDoneWhatTheyShow) {
    Table<IBlackJackTable>().NextDeckPointerDown().Raise();
    EXPECT_EQ(Get<INextDeckStorage>().GetMultiplierData().RewardMultiplier, 2);
    EXPECT_TRUE(IsIn<BlackJackTutorialAutoRollState>());
    HoldDeck();
    Loop().Run(1);
    Table<IAutoRollService>().AutoRollEnabled().SetValue(false);
    WaitForTap(); // in an ordinary hand
}

TEST_F(Lessons, TakeNoTapOnTheDeckAwayWhenTheyComeBack) {
    const auto finger = Table<IDeckViewService>().DeckView()->ResolveMonoComponent<Ui::ClicksHandler>();
    for (const auto& [nextLesson, hands] : {std::pair("holding again", 2), std::pair("betting", 1)}) {
        const int before = Get<DeckStorage>().PreparedDeckIndex();
        TapDeck();
        Loop().Run(1.6); // the value was read
        finger->PointerDown.Raise();
        finger->PointerUp.Raise();
        Loop().Run(10);
        EXPECT_EQ(Get<DeckStorage>().PreparedDeckIndex(), before + hands) << nextLesson;
    }
}

TEST_F(Lessons, LeaveATapOnAButtonItsWay) {
    TapDeck();
    Loop().Run(1);
    Driving::Driver(*Game).Do("tap BuildButton");
    WaitUntil(
        [this] { return Get<Boot::IGameStateMachine>().CurrentState() == GlobalState::LoadBuildMetaState; });
}

TEST_F(HandTests, TeachesToHoldTheDeckToAFingerThatLiesThereAlready) {
    SkipTutorials(false);
    StartGame();
    Loop().Run(5);
    TapDeck();
    const double start = Loop().Time();
    WaitUntil([this] { return Table<IDeckClickController>().IsCanBePressed(); });
    const double secondsOfAHand = Loop().Time() - start;
    for (const StageId stage : {StageId::BlackJack, StageId::BlackJackRules})
        Get<Presentation::ITutorialService>().CompleteTutorial(stage);
    TapDeck();
    Loop().Run(secondsOfAHand - 0.3);
    Table<IDeckViewService>().DeckView()->ResolveMonoComponent<Ui::ClicksHandler>()->PointerDown.Raise();
    WaitFor<BlackJackTutorialAutoRollState>();
    EXPECT_FALSE(Table<IAutoRollService>().AutoRollEnabled().Value());
    Loop().Run(1);
    EXPECT_TRUE(Table<IAutoRollService>().AutoRollEnabled().Value());
}

TEST_F(HandTests, DrawsByItselfInTheFirstHandsToo) {
    SkipTutorials(false);
    StartGame();
    Loop().Run(5);
    HoldDeck();
    Loop().Run(10);
    EXPECT_GE(Get<DeckStorage>().PreparedDeckIndex(), 3);
    EXPECT_TRUE(Get<Presentation::ITutorialService>().GetTutorialStage(StageId::BlackJack).IsCompleted);
}

TEST_F(HandTests, OffersARestartWhenTheTableCannotBeLoaded) {
    AddBlackJackMode<InstallTornTable>();
    StartGame();
    Loop().Run(20);
    EXPECT_TRUE(Log.Has("The blackjack table could not be loaded"));
    const auto panel = Get<Ui::IPanelService>().GetOpenedPanel<Ui::GameLoadingPanel>();
    ASSERT_TRUE(panel && panel->RetryButton->Holder().IsActive());
    AddBlackJackMode<InstallBlackJackViews>();
    panel->RetryButton->Click();
    Loop().Run(0.1);
    WaitForTap();
}
