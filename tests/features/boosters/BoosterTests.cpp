#include "boot/GameModeStateMachine.hpp"
#include "boot/IGameModesService.hpp"
#include "features/blackjack/IDeckClickController.hpp"
#include "features/blackjack/IDeckViewService.hpp"
#include "features/blackjack/IRewardsService.hpp"
#include "features/blackjack/bets/INextDeckStorage.hpp"
#include "features/blackjack/decks/CardsToDraw.hpp"
#include "features/blackjack/decks/IDeckDataService.hpp"
#include "features/boosters/IGlobalBoosterService.hpp"
#include "features/boosters/IGoldenMadnessService.hpp"
#include "features/kingdom/IUpgradeStorage.hpp"
#include "foundation/text/TextToLettersConverter.hpp"
#include "markov/blackjack/BlackJackMarkovProcessData.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"
#include "rewards/model/RewardBase.hpp"
#include "rewards/reveal/RewardsPanelPresenter.hpp"
#include "support/WholeGame.hpp"

using namespace Features;
using namespace Features::Boosters;
using namespace std::chrono_literals;
using Boot::GlobalState;
using testing::HasSubstr;
using testing::IsEmpty;
using testing::Not;

namespace {

class BoosterTests : public WholeGame {
protected:
    BoosterTests() {
        Play("tutorial off");
        Play("clock 2030-05-01 09:00:00");
        Play("table BoosterGoldenMadness.Type Usual,30,1.5");
    }
    void Activate(BoosterType type, engine::TimeSpan time, std::string id = "",
                  std::string typeName = "Usual") {
        Rewards::BoosterReward reward;
        reward.BoosterType = type;
        reward.Time = time;
        reward.BoosterTypeName = std::move(typeName);
        Boosters().Activate(reward, std::move(id));
    }
    void CloseWindow(const char* panel) {
        Play(std::string("until ") + panel);
        Run(1);
        Play(std::string("tap ") + panel + "/Window/CloseButton");
        Run(1);
    }
    IGlobalBoosterService& Boosters() { return Get<IGlobalBoosterService>(); }
    Boot::GameModeStateMachine& Table() { return *Get<Boot::IGameModesService>().BlackJack(); }
    std::string Saved() { return Server.Line().Server.StoredObject("Game", "Boosters").value_or(""); }
    // What a hand of 20 pays at the lowest bet.
    std::int64_t CoinsForTwenty() {
        return Table().Resolve<BlackJack::IRewardsService>()->GetScoreReward(20)->Reward->MoneyRewardAmount;
    }
    std::string Back() {
        return Table().Resolve<BlackJack::IDeckViewService>()->Look().Value().Back->Address;
    }
};

TEST_F(BoosterTests, RunForTheirTimeAndLeaveNothingBehind) {
    GoToTheTable();
    const std::int64_t coins = CoinsForTwenty();
    Activate(BoosterType::GoldenMadness, 10min);
    CloseWindow("GoldenMadnessPanel");
    EXPECT_EQ(CoinsForTwenty(), coins * 3 / 2);
    const auto booster = Boosters().GetService(BoosterType::GoldenMadness);
    EXPECT_EQ(dynamic_cast<IGoldenMadnessService&>(*booster).Multiply(999), 1498);
    EXPECT_EQ(Back(), "cards/back_gold");
    EXPECT_THAT(Saved(), HasSubstr("2030-05-01"));
    EXPECT_THAT(Play("booster"), HasSubstr("GoldenMadness 9m"));

    Play("clock 2030-05-01 09:11:00");
    Run(3);
    EXPECT_EQ(CoinsForTwenty(), coins);
    EXPECT_EQ(Back(), "cards/back");
    EXPECT_THAT(Play("tree BlackjackGamePanel"), Not(HasSubstr("BoosterButton")));
    EXPECT_THAT(Saved(), Not(HasSubstr("2030-05-01")));
    Activate(BoosterType::GoldenMadness, 10min);
    Run(1);
    EXPECT_TRUE(Boosters().IsBoosterActive(BoosterType::GoldenMadness));
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(BoosterTests, IntroduceThemselvesWhenTheCoinsHaveLanded) {
    GoToTheTable();
    auto booster = std::make_shared<Rewards::BoosterReward>();
    booster->BoosterType = BoosterType::GoldenMadness;
    booster->Time = 10min;
    auto& giveout = Get<Rewards::IGiveoutRewardsService>();
    giveout.AddReward({booster, std::make_shared<Rewards::MoneyReward>(5000)}, {"Test"});
    giveout.PlayRewardsGiveout();
    Play("until GoldenMadnessPanel 20");
    EXPECT_TRUE(Get<Presentation::IFlyingEffectsService>().WaitForLast({}).IsFinished());
}

TEST_F(BoosterTests, BeginWhenTheirPlayerIsThere) {
    GoToTheTable();
    auto& window = Get<Ui::IPanelService>().GetPanelPresenter<Rewards::RewardsPanelPresenter>(
        Global::PanelName::RewardsPanel);
    const auto give = [&](const Rewards::GiveoutLook& look, double seconds) {
        auto booster = std::make_shared<Rewards::BoosterReward>();
        booster->BoosterType = BoosterType::StampsFestival;
        booster->Time = 10min;
        auto& giveout = Get<Rewards::IGiveoutRewardsService>();
        giveout.AddReward(booster, {"Test"});
        window.Next = look;
        giveout.PlayRewardsGiveout();
        Run(seconds);
    };
    Rewards::GiveoutLook usual, known, box;
    known.AreKnown = true;
    box.SpawnType = Rewards::SpawnType::Chest;
    box.GiftType = Rewards::GiftType::Chest;
    for (const auto& look : {usual, known, box}) {
        Run(20); // he puts the phone down
        give(look, 3600);
        EXPECT_EQ(Play("booster"), "");
        Play("tap RewardsPanel/Tap");
        CloseWindow("StampsFestivalPanel");
        EXPECT_THAT(Play("booster"), HasSubstr("StampsFestival 9m"));
        Boosters().Deactivate(BoosterType::StampsFestival);
        Run(1);
        give(look, 8);
        EXPECT_THAT(Play("booster"), HasSubstr("StampsFestival 9m")) << "he has just tapped";
        CloseWindow("StampsFestivalPanel");
        Boosters().Deactivate(BoosterType::StampsFestival);
    }
    EXPECT_THAT(Log.Errors, IsEmpty());
}

TEST_F(BoosterTests, AreProlongedByMoreOfTheirKind) {
    GoToTheTable();
    Activate(BoosterType::BuildersRush, 30min);
    Activate(BoosterType::BuildersRush, 20min); // while the first one starts
    Run(1);
    Activate(BoosterType::BuildersRush, 10min);
    Run(1);
    EXPECT_THAT(Play("booster"), HasSubstr("BuildersRush 59m"));
    Game->Restart(false);
    GoToTheTable();
    EXPECT_THAT(Play("booster"), HasSubstr("BuildersRush 59m"));
}

TEST_F(BoosterTests, AreGivenOnceATableTellsTheirTime) {
    GoToTheTable();
    const auto restart = [this] {
        Game->Restart(false);
        GoToTheTable();
        EXPECT_TRUE(RunUntilPaid());
    };
    Server.Line().Server.StoreObject(
        "PlayerSaveData", "Giveout",
        R"({"Unpaid": [{"Reward": {"BreedReward": "BoosterReward", "BoosterType": 3, "BoosterId": "Usual"},
                        "MetaData": {"CallId": "calendar-1"}}]})");
    Play("table BoosterBigDealMania.Type /dev/null");
    restart();
    EXPECT_THAT(Play("booster"), Not(HasSubstr("BigDeal")));
    Play("table BoosterBigDealMania.Type Usual,30");
    restart();
    EXPECT_THAT(Play("booster"), HasSubstr("BigDeal"));
}

TEST_F(BoosterTests, GiveEachRewardOnce) {
    GoToTheTable();
    Activate(BoosterType::BigDeal, 10min, "reward-1");
    Run(1);
    Game->Restart(true);
    GoToTheTable();
    Activate(BoosterType::BigDeal, 10min, "reward-1");
    Activate(BoosterType::BigDeal, 10min, "reward-2");
    Run(1);
    EXPECT_THAT(Play("booster"), HasSubstr("BigDeal 19m"));
}

TEST_F(BoosterTests, KeepTypeAndEndOverRestarts) {
    Play("table BoosterBuildersRush.Type /dev/null");
    Play("table BoosterBuildersRush.Type First,\"10,20\",30");
    Play("table BoosterBuildersRush.Type Second,\"30,40\",30");
    GoToTheTable();
    Activate(BoosterType::BuildersRush, 10min, "", "Second");
    Run(1);
    const std::string saved = Saved();
    for (int restart = 0; restart < 2; ++restart) {
        Game->Restart(false);
        GoToTheTable();
    }
    EXPECT_EQ(Saved(), saved);
    Kingdom::BiomeData& buildings = Get<Kingdom::IUpgradeStorage>().Data();
    EXPECT_FLOAT_EQ(buildings.Building(1).PriceMultiplier, 0.6f);
    EXPECT_EQ(buildings.Building(4).PriceMultiplier, 1) << "its row tells no discount for it";

    Play("clock 2030-05-01 10:00:00");
    Game->Restart(false);
    GoToTheTable();
    EXPECT_EQ(Play("booster"), "");
    EXPECT_THAT(Saved(), Not(HasSubstr("2030-05-01")));
}

TEST_F(BoosterTests, ChangeWhatTheRulesPromiseWhileTheyAreRead) {
    GoToTheTable();
    Play("tap RulesButton");
    Run(1);
    const auto promised = [this] { return Play("text Row20/Reward"); };
    const auto paid = [this] { return Foundation::TextToLettersConverter::FormatValue(CoinsForTwenty()); };
    const std::string usual = promised();
    EXPECT_EQ(usual, paid());
    Activate(BoosterType::GoldenMadness, 10min);
    Run(1);
    EXPECT_NE(promised(), usual);
    EXPECT_EQ(promised(), paid());
    Boosters().Deactivate(BoosterType::GoldenMadness);
    Run(1);
    EXPECT_EQ(promised(), usual);
}

TEST_F(BoosterTests, LastNoLongerAfterAClockThatWasWrong) {
    Play("clock 2031-05-01 10:00:00");
    Game->Restart(false);
    GoToTheTable();
    Activate(BoosterType::BigDeal, 10min, "");
    Run(1);
    Play("clock 2030-05-01 10:00:00");
    Game->Restart(false);
    GoToTheTable();
    EXPECT_THAT(Play("booster"), HasSubstr("BigDeal 9m"));
    Play("clock 2030-05-01 10:11:00");
    Game->Restart(false);
    GoToTheTable();
    EXPECT_EQ(Play("booster"), "");
}

TEST_F(BoosterTests, EndWhenTheirTimeRunsOutWhileTheyStart) {
    GoToTheTable();
    Activate(BoosterType::GoldenMadness, 2s);
    Run(0.5);
    Game->Restart(true);
    Play("clock 2030-05-01 09:30:00");
    GoToTheTable();
    EXPECT_EQ(Play("booster"), "");
    EXPECT_EQ(Back(), "cards/back");
}

TEST_F(BoosterTests, LowerTheBetByALevelWhenHigherOnesEnd) {
    GoToTheTable();
    Play("server wallet energy 1200");
    Game->Restart(false);
    GoToTheTable();
    auto& bets = Get<BlackJack::INextDeckStorage>();
    const auto bet = [&bets] { return bets.GetMultiplierData().RewardMultiplier; };
    const auto endAfter = [&](int steps) {
        Activate(BoosterType::BigDeal, 10min);
        Run(1);
        for (int step = 0; step < steps; ++step)
            bets.IncrementNextDeck();
        Boosters().Deactivate(BoosterType::BigDeal);
        Run(1);
    };
    endAfter(0);
    EXPECT_EQ(bet(), 1);
    endAfter(1); // to 3
    EXPECT_EQ(bet(), 2);
    endAfter(4); // to 50, which only Big Deal offers
    EXPECT_EQ(bet(), 10);
}

// It ends while the cards lie there: nothing that follows asks the table for a bet.
TEST_F(BoosterTests, LeaveTheBetOfTheHandThatLiesThere) {
    Play("table Battler.Battler Battle_Mountain,1,1,Mountain,1000");
    Play("table MagicNumberEvent.MagicNumberRules Usual,20,1000");
    Play("table EventBarTable.Rewards Hearts,1,1000,Money,1000,,");
    GoToTheTable();
    Play("server wallet energy 1200");
    Game->Restart(false);
    GoToTheTable();
    for (const char* run : {"Bar Hearts eventbar/Hearts", "MagicNumber Magic_20", "Battler Battle_Mountain"})
        Play(std::string("event start ") + run);
    Run(3);
    auto& bets = Get<BlackJack::INextDeckStorage>();
    const auto play = [&](std::vector<BlackJack::Card> cards) {
        Activate(BoosterType::BigDeal, 10min);
        Run(3);
        while (bets.GetMultiplierData().RewardMultiplier != 50)
            bets.IncrementNextDeck();
        const auto& deck = *Table().Resolve<BlackJack::IDeckDataService>();
        const BlackJack::Deck all = deck.CreateGameDeck();
        auto& hand = Table().Resolve<BlackJack::CardsToDraw>()->Cards;
        hand.clear();
        for (const BlackJack::Card& card : cards)
            hand.push_back(*all.Find(deck.GetCardId(card.CardColorType, card.CardValueType)));
        Table().Resolve<Markov::BlackJackMarkovProcessData>()->CountEventCards = 1;
        Table().Resolve<BlackJack::IDeckClickController>()->SingleClick().Raise();
        Run(0.3);
        Boosters().Deactivate(BoosterType::BigDeal);
    };
    const auto stored = [this](const char* collection, const char* key) {
        return Server.Line().Server.StoredObject(collection, key).value_or("");
    };
    using enum BlackJack::CardType;
    using enum BlackJack::CardValueType;
    play({{Blue, Four}, {Green, Six}, {Blue, King}});
    const std::string won = "+" + Foundation::TextToLettersConverter::FormatWithSpace(50 * CoinsForTwenty());
    EXPECT_TRUE(Game->Running().Loop().RunUntil([&] { return Play("tree").contains(won); }, 5)) << won;
    Run(8);
    EXPECT_LT(bets.GetMultiplierData().RewardMultiplier, 50);
    EXPECT_THAT(stored("Event", "EventBar"), HasSubstr(R"("EventCounter":50)"));
    EXPECT_THAT(stored("Event", "MagicNumber"), HasSubstr(R"("CurrentCountPoints":50)"));
    play({{Blue, King}, {Green, Six}, {Blue, Queen}});
    Run(8);
    EXPECT_THAT(stored("FoldEventSaveData", "FoldEvent"), HasSubstr(R"("GoalOpenFoldEvent":50)"));
}

}
