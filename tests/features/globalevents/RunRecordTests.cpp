#include "features/globalevents/RunRecord.hpp"
#include "rewards/PurseGame.hpp"

using namespace Features::GlobalEvents;
using engine::Task;
using Presentation::StageId;

namespace {

struct FairSaveData {
    std::string ID;
    int Points = 0;
};

class FairRecord final : public RunRecord<FairSaveData, &FairSaveData::ID> {
public:
    Task<> Save() override {
        Stored = SaveData();
        return {};
    }
    void Load() { _saveData = Stored; }
    static inline FairSaveData Stored;
};

class TutorialsOfTheFair final : public engine::Object, public Presentation::ITutorialService {
public:
    Presentation::TutorialStage GetTutorialStage(StageId) override { return {}; }
    Task<> CompleteTutorial(StageId) override { return {}; }
    bool IsActiveTutorial() const override { return true; }
    void Activate() override {}
    void DeActivate() override {}
    Task<> DecompleteTutorial(StageId stageId) override {
        Reopened.push_back(stageId);
        return {};
    }
    Task<> Initialize() override { return {}; }
    std::vector<StageId> Reopened;
};

class RunRecordTests : public PurseGame {
protected:
    RunRecordTests() { FairRecord::Stored = {}; }
    // Opens the game and, as its event does, the record.
    FairRecord& Open(int day) {
        if (Loop)
            Kill();
        Start();
        Project->Bind<TutorialsOfTheFair, Presentation::ITutorialService>();
        Project->Bind<FairRecord>();
        Get<FairRecord>().Load();
        Await(Get<FairRecord>().StartRun(
            {.GameContentID = "Fair", .StartDate = engine::DateTime(2030, 5, day)}, {StageId::MiniSlotCore}));
        return Get<FairRecord>();
    }
};

TEST_F(RunRecordTests, BeginsAnewOnceForEachRun) {
    auto& first = Open(1);
    EXPECT_EQ(Get<TutorialsOfTheFair>().Reopened, std::vector{StageId::MiniSlotCore});
    first.SaveData().Points = 3;
    Await(first.Save());

    EXPECT_EQ(Open(1).SaveData().Points, 3);
    EXPECT_TRUE(Get<TutorialsOfTheFair>().Reopened.empty());

    EXPECT_EQ(Open(8).SaveData().Points, 0);
    EXPECT_EQ(FairRecord::Stored.ID, "Fair 2030-05-08 00:00:00");
}

}
