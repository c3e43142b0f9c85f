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
        _start =
            Get<FairRecord>().StartRun({.GameContentID = "Fair", .StartDate = engine::DateTime(2030, 5, day)},
                                       {.Currency = Wallet().FoldCurrency,
                                        .ResetReason = "Old",
                                        .StartAmount = 10,
                                        .StartReason = "First",
                                        .Tutorials = {StageId::MiniSlotCore}});
        return Get<FairRecord>();
    }
    void Await() { PurseGame::Await(_start); }
    std::int64_t Balance() { return Wallet().FoldCurrency.Balance.Value(); }

private:
    Task<> _start;
};

TEST_F(RunRecordTests, ResetsEverythingOnceForEachRun) {
    auto& first = Open(1);
    Await();
    EXPECT_EQ(Balance(), 10);
    EXPECT_EQ(Get<TutorialsOfTheFair>().Reopened, std::vector{StageId::MiniSlotCore});
    PurseGame::Await(Wallet().FoldCurrency.Add(15, Why()));
    first.SaveData().Points = 3;
    PurseGame::Await(first.Save());

    auto& again = Open(1);
    Await();
    EXPECT_EQ(Balance(), 25) << "also when the mode was never entered";
    EXPECT_EQ(again.SaveData().Points, 3);
    EXPECT_TRUE(Get<TutorialsOfTheFair>().Reopened.empty());

    auto& next = Open(8);
    Await();
    EXPECT_EQ(Balance(), 10);
    EXPECT_EQ(next.SaveData().Points, 0);
    EXPECT_EQ(FairRecord::Stored.ID, "Fair 2030-05-08 00:00:00");
}

TEST_F(RunRecordTests, GivesTheFirstAmountWhateverMomentTheGameIsKilledAt) {
    Open(1);
    Await();
    PurseGame::Await(Wallet().FoldCurrency.Add(15, Why()));
    for (int frames = 0; frames < 12; ++frames) {
        Open(8);
        for (int frame = 0; frame < frames; ++frame)
            Loop->RunFrame();
    }
    Open(8);
    Await();
    EXPECT_EQ(Balance(), 10);
}

}
