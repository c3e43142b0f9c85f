#include "features/boosters/IGlobalBoosterService.hpp"
#include "features/kingdom/BiomeData.hpp"
#include "features/kingdom/IUpgradeStorage.hpp"
#include "features/progression/IKingdomAdvancementEventService.hpp"
#include "features/progression/KingdomAdvancementCardData.hpp"
#include "presentation/tutorial/TutorialConfig.hpp"
#include "presentation/tutorial/TutorialHand.hpp"
#include "rewards/wallet/Wallet.hpp"
#include "support/WholeGame.hpp"

#include <fmt/format.h>

using namespace engine;
using Boot::GlobalState;
using Features::Kingdom::BiomeElementUpgradeData;
using Features::Kingdom::IUpgradeStorage;

namespace {

// A newcomer at the pace of a person. He does what the hand shows; without it he closes what has opened,
// spends his coins on buildings and taps the deck.
class FirstMinutes : public WholeGame, public testing::WithParamInterface<int> {
protected:
    FirstMinutes() : WholeGame(Tables::OfTheGame) {
        using Presentation::StageId;
        Config<Presentation::TutorialConfig>::Change(
            [](auto& config) { config.Stages.insert(config.Stages.begin(), StageId::BuildMeta); });
        Play("clock 2026-12-16 12:00:00");
        Play("seed " + std::to_string(GetParam()));
        _notes += Get<Ui::IPanelService>().PanelOpened().Subscribe(
            [this](Global::PanelName panel) { Note(NameOf(panel)); });
        _notes += Get<Features::Progression::IKingdomAdvancementEventService>().OnCardClaimed().Subscribe(
            [this](const auto& card) { Note(fmt::format("{} {}", NameOf(card.Type), card.Level)); });
    }
    double Time() { return Game->Running().Loop().Time(); }
    // What he sees for the first time.
    void Note(const std::string& what) {
        if (_seen.insert(what).second)
            News.emplace_back(Time(), what);
    }
    double TimeOf(const std::string& what) const {
        const auto found = std::ranges::find(News, what, &std::pair<double, std::string>::second);
        return found == News.end() ? std::numeric_limits<double>::infinity() : found->first;
    }
    void Act() {
        constexpr double secondsToLook = 2.5;
        const std::vector<const Presentation::TutorialHand*> hands = Hands();
        EXPECT_LE(hands.size(), 1) << "lessons after " << Time() << " s";
        if (hands.empty())
            TapWhatIsThere();
        else
            TapAt(Game->GetCamera().WorldToScreen(hands.front()->GetTransform().Position()));
        Run(secondsToLook);
        for (const BiomeElementUpgradeData& building : Buildings())
            if (building.Level >= 0)
                Note(fmt::format("building {} on level {}", building.Index, building.Level));
    }

    std::vector<std::pair<double, std::string>> News;

private:
    std::vector<const Presentation::TutorialHand*> Hands() {
        std::vector<const Presentation::TutorialHand*> hands;
        for (const auto* hand : Game->GetWorld().Root().GetAllInChildren<Presentation::TutorialHand>())
            if (hand->Holder().IsActive() && !hand->Holder().IsDoomed())
                hands.push_back(hand);
        return hands;
    }
    const std::vector<BiomeElementUpgradeData>& Buildings() {
        return Get<IUpgradeStorage>().Data().ElementUpgradeData;
    }
    bool CanBuild() {
        return std::ranges::any_of(Buildings(), [this](const BiomeElementUpgradeData& building) {
            return !building.IsFinished() && building.PriceForNextStep() <= Coins();
        });
    }
    bool IsBored() { return !News.empty() && Time() - News.back().first > 60; }
    void TapAt(Vector2 place) {
        Game->GetInput().Press(place);
        Run(0.05);
        Game->GetInput().Release();
    }
    bool Tap(const std::string& name) { return Driving::Driver(*Game).Run("tap " + name) == "ok"; }
    void TapWhatIsThere() {
        constexpr int handsBetweenBuildings = 5;
        constexpr const char* lookedAt[]{"Crowns", "MenuButton", "Money"};
        ++_turn;
        const std::string gate = "Front#" + std::to_string(_turn % 9 + 1);
        const std::string building = "TargetElement#" + std::to_string(_turn % 5 + 1);
        for (const std::string& name :
             {std::string("RewardsPanel/Tap"), std::string("ClaimButton"), std::string("Next"),
              std::string("NextButton"), std::string("CloseButton"), std::string("Target"), gate,
              std::string("Duck")})
            if (Tap(name))
                return;
        if (IsBored() && _curiosity < std::size(lookedAt) && Tap(lookedAt[_curiosity++]))
            return;
        if (CanBuild() && (Tap(building) || (_turn % handsBetweenBuildings == 0 && Tap("BuildButton"))))
            return;
        if (!Tap("HomeButton"))
            Tap("DeckView");
    }

    std::set<std::string> _seen;
    int _turn = 0;
    std::size_t _curiosity = 0;
    Subscriptions _notes;
};

TEST_P(FirstMinutes, BringAWinABuildingARaidAndAlwaysSomethingNew) {
    while (Mode() != GlobalState::LoadBlackJackState && Time() < 60)
        Act();
    EXPECT_LT(TimeOf("building 3 on level 1"), 60);

    const std::int64_t before = Coins();
    Play("tap DeckView");
    EXPECT_TRUE(Game->Running().Loop().RunUntil([&] { return Coins() > before; }, 3))
        << "the first hand wins";

    while (Time() < 600)
        Act();
    EXPECT_LT(std::min({TimeOf("BiomeAttackGamePanel"), TimeOf("GatesRobberyGamePanel"),
                        TimeOf("DuckHuntPartyGamePanel")}),
              180);
    // Two minutes, though one of fifty newcomers waits longer, once, until chance deals him his next raid.
    double last = 0;
    int longWaits = 0;
    for (const auto& [time, what] : News) {
        EXPECT_LT(time - last, 240) << "before " << what;
        longWaits += time - last >= 120;
        last = time;
    }
    EXPECT_LE(longWaits, 1);
    EXPECT_THAT(Log.Errors, testing::IsEmpty());
}

TEST_P(FirstMinutes, TheHandStaysWithWhatItShowsWhenTheWindowChanges) {
    for (const Vector2 window : {Vector2{1900, 1000}, Vector2{360, 1000}}) { // the building, the way home
        Play("until TutorialHand 20");
        Run(0.5);
        Game->GetCamera().SetScreenSize(window);
        Run(0.1);
        Act();
    }
    EXPECT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    EXPECT_LT(TimeOf("building 3 on level 1"), 20);
}

INSTANTIATE_TEST_SUITE_P(Chances, FirstMinutes, testing::Range(1, 5));

TEST_F(WholeGame, ATableWithoutEnergyLeadsToTheIsland) {
    Play("tutorial off");
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Play("server wallet energy 1");
    Game->Restart(false);
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Run(2);
    Play("tap DeckView");
    Run(1.5);
    EXPECT_THROW(Play("tap NextSteps/Build"), Driving::DriveError) << "the last hand is still played";
    Play("until CloseButton 5"); // of an offer
    Run(0.5);
    Play("tap CloseButton");
    Run(1);
    EXPECT_THAT(Play("text Rest/Time"), testing::StartsWith("24:"));
    Play("tap NextSteps/Build");
    EXPECT_TRUE(RunTo(GlobalState::LoadBuildMetaState));
}

TEST_F(WholeGame, ATableWithoutEnergyFollowsTheDiscountsOfTheIsland) {
    Play("tutorial off");
    ASSERT_TRUE(RunTo(GlobalState::LoadBlackJackState));
    Play("server wallet energy 0");
    Play("server wallet money 6000");
    Game->Restart(false);
    GoToTheTable();
    const auto canBuild = [this] { return Play("tree NextSteps").contains("Build"); };
    EXPECT_FALSE(canBuild());
    Play("booster BuildersRush Usual");
    Run(1);
    EXPECT_TRUE(canBuild());
    Get<Features::Boosters::IGlobalBoosterService>().Deactivate(
        Features::Boosters::BoosterType::BuildersRush);
    Run(1);
    EXPECT_FALSE(canBuild());
}

}
