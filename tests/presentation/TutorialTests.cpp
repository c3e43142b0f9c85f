#include "PresentationFixture.hpp"
#include "engine/config/Config.hpp"
#include "presentation/tutorial/TutorialService.hpp"

#include <gmock/gmock.h>

using namespace Presentation;
using namespace engine;
using testing::ElementsAre;

namespace {

// Notes what the tutorial tells; nothing else is asked of it here.
class AnalyticsDouble final : public Boot::IAnalyticService {
public:
    std::vector<std::string> Told;

    void TrackTutorialCompleted() override { Told.emplace_back("completed"); }
    void TrackTutorialStep(StageId stageId) override { Told.push_back(NameOf(stageId)); }

    void UpdateWallet(const std::string&, const std::string&, const std::string&) override {}
    void ChangeBiomeTo(int) override {}
    void OpenGameMode(Rewards::GameModeType) override {}
    void Build() override {}
    void DrawResult(Features::BlackJack::UniqueResultType) override {}
    void OpenRewardPopup(const std::string&) override {}
    void StartEvent(const std::string&) override {}
    void EndEvent(const std::string&) override {}
    void EventBarClaimReward(int) override {}
    void EventBarReset() override {}
    void PlinkoAllRewardsClaimed() override {}
    void PlinkoClaimReward(int) override {}
    void PlinkoRunBall(int) override {}
    void TournamentClaimReward(int) override {}
    void TournamentDone(int) override {}
    void CollectableAllCardsCollected() override {}
    void CollectableAddDuplicate(const Features::Collections::CollectableCardModel&) override {}
    void CollectableExchange(Rewards::MainRewardType) override {}
    void CollectableOpenCard(const Features::Collections::CollectableCardModel&) override {}
    void OpenStatisticPanel() override {}
    void RewardCalendarClaimDaily(int) override {}
    void RewardCalendarClaimMonthly(int) override {}
    void RewardCalendarResetStreakOn(int) override {}
    void BoosterActivate(Features::Boosters::BoosterType) override {}
    void AchievementsClaim(const Features::Progression::AchievementQuestModel&) override {}
    void AchievementsProgress(const Features::Progression::AchievementProgressRewardModel&) override {}
    void AchievementsDoneEvent() override {}
    void NextDeckClick() override {}
    void AutoRollUse() override {}
    void TrackBootState(const std::string&) override {}
    void TrackPurchase(const std::string&) override {}
    void TrackApplicationLoaded() override {}
};

class TutorialTest : public PresentationTest {
protected:
    TutorialTest() {
        Scope->BindInstance<Boot::IAnalyticService>(Analytics);
        Configure({.Stages = {StageId::BlackJack, StageId::BlackJackRules, StageId::Plinko}});
        PlayerSave.Register(Tutorial());
    }
    ~TutorialTest() override { ConfigFile::Clear(); }

    static void Configure(TutorialConfig config) {
        Config<TutorialConfig>::Replace("presentation/TutorialConfig", std::move(config));
    }
    TutorialService& Tutorial() { return Get<TutorialService>(); }
    bool IsCompleted(StageId stageId) { return Tutorial().GetTutorialStage(stageId).IsCompleted; }
    std::vector<std::pair<int, bool>> Saved() {
        std::vector<std::pair<int, bool>> saved;
        for (const auto& [id, isCompleted] : *PlayerSave.Stored.TutorialStages)
            saved.emplace_back(id, isCompleted);
        return saved;
    }

    AnalyticsDouble Analytics;
};

TEST_F(TutorialTest, BeginsWithTheConfiguredStages) {
    Tutorial().Initialize();
    EXPECT_THAT(Saved(), ElementsAre(std::pair(1, false), std::pair(11, false), std::pair(8, false)));
}

TEST_F(TutorialTest, AddsNewStagesToThoseOfAnOlderGame) {
    PlayerSave.Stored.TutorialStages = {{1, true}, {9, true}, {1, false}};
    PlayerSave.Load();
    Tutorial().Initialize();
    EXPECT_THAT(Saved(), ElementsAre(std::pair(1, true), std::pair(9, true), std::pair(11, false),
                                     std::pair(8, false)));
}

TEST_F(TutorialTest, TellsEachStepAndTheEnd) {
    Tutorial().Initialize();
    for (const StageId stageId :
         {StageId::BlackJack, StageId::Plinko, StageId::BlackJackRules, StageId::BlackJack})
        Tutorial().CompleteTutorial(stageId);
    EXPECT_THAT(Analytics.Told, ElementsAre("BlackJack", "Plinko", "completed", "completed"));
    Tutorial().DecompleteTutorial(StageId::Plinko);
    EXPECT_FALSE(IsCompleted(StageId::Plinko));
    EXPECT_THAT(Saved(), ElementsAre(std::pair(1, true), std::pair(11, true), std::pair(8, false)));
    EXPECT_EQ(PlayerSave.Saves, 6);
}

TEST_F(TutorialTest, CountsAsCompletedWhatIsOffOrUnknown) {
    Configure({.Stages = {StageId::BlackJack}, .IsSkipTutorial = true});
    Scope->Bind<TutorialService>();
    PlayerSave.Register(Tutorial());
    Tutorial().Initialize();
    EXPECT_TRUE(IsCompleted(StageId::BlackJack));
    EXPECT_TRUE(IsCompleted(StageId::RewardCalendarTutorial));
    EXPECT_TRUE(Log.Has("Cant find stage RewardCalendarTutorial"));
    EXPECT_THROW(Tutorial().CompleteTutorial(StageId::RewardCalendarTutorial), std::out_of_range);
}

}
