#include "features/kingdom/build/BuildMetaScenarioPool.hpp"

#include "engine/tasks/CompletionSource.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "support/LogCapture.hpp"

#include <gmock/gmock.h>

using namespace engine;
using namespace Features::Kingdom;
using enum ForcedTaskType;
using testing::ElementsAre;
using testing::IsEmpty;

namespace {

struct BuildQueue : testing::Test {
    BuildQueue() { Pool->Start(); }

    // Runs until its name is ended.
    IBuildMetaScenarioPool::Scenario Named(const std::string& name) {
        return [this, name] {
            Running.push_back(name);
            return Ends[name].Wait();
        };
    }
    void Build(int building) { Pool->Add(Named(std::to_string(building)), building); }
    void Force(const std::string& name, ForcedTaskType type) { Pool->AddForcedTask(Named(name), type); }
    void End(const std::string& name) {
        std::erase(Running, name);
        std::exchange(Ends[name], {}).Complete();
    }

    FrameLoop Loop;
    LogCapture Log;
    std::vector<std::string> Running;
    std::map<std::string, CompletionSource<>> Ends;
    Share<BuildMetaScenarioPool> Pool = Make<BuildMetaScenarioPool>();
};

TEST_F(BuildQueue, LetsBuildingsRiseSideBySideButEachOnce) {
    Build(1);
    Build(1);
    Build(2);
    EXPECT_THAT(Running, ElementsAre("1", "2"));
    End("1");
    EXPECT_TRUE(Pool->IsWorking());
    Build(1);
    EXPECT_THAT(Running, ElementsAre("2", "1"));
    End("1");
    End("2");
    EXPECT_FALSE(Pool->IsWorking());
}

TEST_F(BuildQueue, KeepsTheSiteForAForcedTaskAlone) {
    Build(1);
    Force("offer", NotEnoughMoney);
    Force("second offer", NotEnoughMoney);
    Build(2);
    EXPECT_THAT(Running, ElementsAre("1"));
    End("1");
    EXPECT_THAT(Running, ElementsAre("offer"));
    Build(2);
    Force("third offer", NotEnoughMoney);
    End("offer");
    EXPECT_THAT(Running, IsEmpty());
    Build(2);
    EXPECT_THAT(Running, ElementsAre("2"));
}

TEST_F(BuildQueue, ShowsTheClaimedCardsBeforeTheKingdomEnds) {
    Build(1);
    Force("offer", NotEnoughMoney);
    Force("end", EndBiome);
    End("1");
    Force("cards", KingdomAdvancement);
    Force("cards again", KingdomAdvancement);
    for (const char* name : {"offer", "cards", "end"}) {
        EXPECT_THAT(Running, ElementsAre(name));
        End(name);
    }
    EXPECT_FALSE(Pool->IsWorking());
}

TEST_F(BuildQueue, GoesOnAfterATaskThatFails) {
    const auto failing = []() -> Task<> { throw std::runtime_error("no card"); };
    Pool->AddForcedTask(failing, KingdomAdvancement);
    Pool->Add(failing, 1);
    EXPECT_TRUE(Log.Has("Task exception no card"));
    EXPECT_FALSE(Pool->IsWorking());
    Build(1);
    EXPECT_THAT(Running, ElementsAre("1"));
}

TEST_F(BuildQueue, ForgetsWhatWaitsWhenThePlayerLeaves) {
    Build(1);
    Force("offer", NotEnoughMoney);
    Pool->Stop();
    EXPECT_FALSE(Pool->IsWorking());
    Build(2);
    Pool->Start();
    Pool->Add(Named("anew"), 1); // the first one still runs, but belongs to the visit before
    End("1");
    EXPECT_THAT(Running, ElementsAre("anew"));
    EXPECT_TRUE(Pool->IsWorking());
}

}
