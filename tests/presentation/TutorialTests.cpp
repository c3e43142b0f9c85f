#include "PresentationFixture.hpp"
#include "boot/analytics/AnalyticService.hpp"
#include "engine/config/Config.hpp"
#include "engine/storage/Files.hpp"
#include "presentation/tutorial/TutorialService.hpp"
#include "publisher/LocalPublisherSdk.hpp"

#include <gmock/gmock.h>

using namespace Presentation;
using namespace engine;
using testing::ElementsAre;

namespace {

class TutorialTest : public PresentationTest {
protected:
    TutorialTest() {
        SetDataFolder(Folder);
        Scope->Bind<Publisher::LocalPublisherSdk, Publisher::IPublisherSdk>();
        Scope->Bind<Boot::AnalyticService, Boot::IAnalyticService>();
        Configure({.Stages = {StageId::BlackJack, StageId::BlackJackRules, StageId::Plinko}});
        PlayerSave.Own(Tutorial());
    }
    ~TutorialTest() override {
        ConfigFile::Clear();
        SetDataFolder({});
        std::filesystem::remove_all(Folder);
    }

    static void Configure(TutorialConfig config) { Config<TutorialConfig>::Replace(std::move(config)); }
    TutorialService& Tutorial() { return Get<TutorialService>(); }
    bool IsCompleted(StageId stageId) { return Tutorial().GetTutorialStage(stageId).IsCompleted; }
    std::vector<std::pair<int, bool>> Saved() {
        std::vector<std::pair<int, bool>> saved;
        for (const auto& [id, isCompleted] : *PlayerSave.Stored.TutorialStages)
            saved.emplace_back(id, isCompleted);
        return saved;
    }

    std::filesystem::path Folder = testing::TempDir() + "cardkeep-tutorial-" + std::to_string(getpid());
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
    EXPECT_EQ(
        ReadFile(Folder / "events.log"),
        "tutorial_step\tBlackJack\ntutorial_step\tPlinko\ntutorial_completed\t\ntutorial_completed\t\n");
    Tutorial().DecompleteTutorial(StageId::Plinko);
    EXPECT_FALSE(IsCompleted(StageId::Plinko));
    EXPECT_THAT(Saved(), ElementsAre(std::pair(1, true), std::pair(11, true), std::pair(8, false)));
    EXPECT_EQ(PlayerSave.Saves, 6);
}

TEST_F(TutorialTest, TellsItsStepsToAFileThatNeverGrowsWithoutEnd) {
    const std::string full(2'000'000, 'x');
    WriteFile(Folder / "events.log", full);
    Tutorial().Initialize();
    Tutorial().CompleteTutorial(StageId::BlackJack);
    EXPECT_EQ(ReadFile(Folder / "events.log"), "tutorial_step\tBlackJack\n");
    EXPECT_EQ(ReadFile(Folder / "events.old.log"), full);
}

TEST_F(TutorialTest, CountsAsCompletedWhatIsOffOrUnknown) {
    Configure({.Stages = {StageId::BlackJack}, .IsSkipTutorial = true});
    Scope->Bind<TutorialService>();
    PlayerSave.Own(Tutorial());
    Tutorial().Initialize();
    EXPECT_TRUE(IsCompleted(StageId::BlackJack));
    EXPECT_TRUE(IsCompleted(StageId::RewardCalendarTutorial));
    EXPECT_TRUE(Log.Has("Cant find stage RewardCalendarTutorial"));
    EXPECT_THROW(Tutorial().CompleteTutorial(StageId::RewardCalendarTutorial), std::out_of_range);
}

}
