#include "boot/analytics/AnalyticService.hpp"
#include "boot/start/StartPlan.hpp"
#include "features/globalevents/DefinitionContainer.hpp"
#include "features/globalevents/EventCalendarContainer.hpp"
#include "features/globalevents/GameContentKinds.hpp"
#include "features/globalevents/GlobalEventsInstaller.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/globalevents/IGlobalEventsService.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "foundation/values/CurrentTime.hpp"
#include "publisher/LocalPublisherSdk.hpp"
#include "support/LogCapture.hpp"

#include <gmock/gmock.h>

using namespace engine;
using namespace Features::GlobalEvents;
using Features::Kingdom::BiomeConfig;
using Foundation::CurrentTime;
using testing::ElementsAre;
using testing::IsEmpty;

namespace {

struct TrialDefinitions final : DefinitionContainer<DefinitionData> {
    static constexpr const char* TableName = "Trial.Definition";
    using DefinitionContainer::DefinitionContainer;
};

// What the trial runs did, such as "start Late".
std::vector<std::string> told;

// Goes wrong in the way that its ID names.
class TrialWarmup final : public WarmupEntityOf<TrialDefinitions> {
public:
    using WarmupEntityOf::WarmupEntityOf;
    Task<bool> WarmupGoogleSheets(CancellationToken) override {
        co_return ContentData.GameContentID != "NoTable";
    }
    Task<bool> WarmupContent(CancellationToken token) override {
        if (ContentData.GameContentID == "Throws")
            throw std::runtime_error("no such picture");
        if (ContentData.GameContentID == "Hangs")
            co_await Until([] { return false; }, token);
        co_return ContentData.GameContentID != "NoContent";
    }
    void Cleanup() override { told.push_back("clean " + ContentData.GameContentID); }
};

class ITrialRun {
public:
    virtual ~ITrialRun() = default;
    virtual std::string Id() const = 0;
};

class TrialRun : public GameContentEntityOf<TrialWarmup>, public ITrialRun {
public:
    using GameContentEntityOf::GameContentEntityOf;
    std::string Id() const override { return ContentData().GameContentID; }

private:
    void InstallContainer(Scope&) override {}
    Task<> ProcessInitializationLogic() override {
        if (Id() == "BreaksAtStart")
            throw std::runtime_error("no such save");
        if (Id() == "NothingToDo")
            Deactivate();
        if (Id() == "StartsLate")
            co_await Seconds(30, ContentAliveToken());
        told.push_back("start " + Id());
    }
    Task<> ProcessDeactivationLogic() override {
        if (Id() == "LeavesSlowly")
            co_await Seconds(3);
        told.push_back("end " + Id());
        if (Id() == "BreaksAtEnd")
            throw std::runtime_error("torn");
        co_return;
    }
};
class PlinkoRun final : public TrialRun {
public:
    using TrialRun::TrialRun;
};

struct Tables final : Balance::IGlobalBalanceService {
    Task<> Initialize(Task<>) override { return {}; }
    int BalanceVersion() const override { return 0; }
    void ChangeBalanceVersion(int) override {}
    const Foundation::GoogleSheetsDataContainer* Find(std::string_view name, IsWanted) override {
        if (name == TrialDefinitions::TableName)
            return &*Definitions;
        return name == EventCalendarContainer::Events ? &*Events : &*Offers;
    }

    std::optional<EventCalendarContainer> Events, Offers;
    std::optional<TrialDefinitions> Definitions;
};

struct KingdomNumber final : Features::Kingdom::IBiomeService {
    Task<> Initialize() override { return {}; }
    Task<> LoadCurrentBiomesGroup(CancellationToken) override { return {}; }
    void InitializeBiomesMap() override {}
    bool OnLastBiome() const override { return false; }
    int GetCurrentKingdomLevel() override { return Number; }
    Task<bool> SetupNewBiome() override { co_return false; }
    Task<bool> SetupNewBiome(int number, CancellationToken) override {
        Number = number;
        Config.SetValue(nullptr);
        co_return true;
    }
    Task<> InitializeMetaSave() override { return {}; }
    Foundation::IReadonlyProperty<std::shared_ptr<const BiomeConfig>>& CurrentBiomeConfig() override {
        return Config;
    }
    std::shared_ptr<const BiomeConfig> NextBiomeConfig() const override { return {}; }
    Features::Kingdom::IBiomesMap& BiomesMap() override { throw std::logic_error("there is no map"); }
    Task<> CreateNewSaveForMeta() override { return {}; }

    int Number = 1;
    Foundation::NotifiedProperty<std::shared_ptr<const BiomeConfig>> Config;
};

// The rules of timed content without a screen.
class GlobalEventsTests : public testing::Test {
protected:
    GlobalEventsTests() {
        told.clear();
        GameContentKinds::Add<PlinkoRun>(ContentType::Plinko, GameContentKinds::Start::BeforeOthers);
        Project->Bind<Boot::StartPlan>();
        Project->Bind<Publisher::LocalPublisherSdk, Publisher::IPublisherSdk>();
        Project->Bind<Boot::AnalyticService, Boot::IAnalyticService>();
        Project->BindInstance<Balance::IGlobalBalanceService>(TheTables);
        Project->BindInstance<Features::Kingdom::IBiomeService>(Kingdom);
        InstallGlobalEvents(*Project);
    }
    ~GlobalEventsTests() override { Project.Close(); }

    // Of a kind of its own, from noon of the 4th to noon of the 5th, in the first kingdom.
    void Plan(const std::string& id, DateTime start = {2030, 5, 4, 12}, DateTime end = {2030, 5, 5, 12},
              int startKingdom = 1, int warmupKingdom = 1) {
        const auto kind = Foundation::OwnName<ContentType>(id);
        GameContentKinds::Add<TrialRun>(kind);
        Plan(kind, id, start, end, startKingdom, warmupKingdom);
    }
    void Plan(ContentType kind, const std::string& id, DateTime start = {2030, 5, 4, 12},
              DateTime end = {2030, 5, 5, 12}, int startKingdom = 1, int warmupKingdom = 1) {
        Rows.push_back({kind, id, start, end});
        Definitions.push_back({id, startKingdom, warmupKingdom});
    }
    void Start(DateTime now = {2030, 5, 4, 18}) {
        TheTables.Events.emplace(Rows);
        TheTables.Offers.emplace(std::vector<EventCalendarData>());
        TheTables.Definitions.emplace(Definitions);
        CurrentTime::Set(now);
        const Task<> start = Project->Get<IGlobalEventsService>().Initialize();
        ASSERT_TRUE(Loop.RunUntil([&] { return start.IsFinished(); }));
        start.Result();
    }
    void SetClock(DateTime now) {
        CurrentTime::Set(now);
        Loop.Run(1);
    }
    std::vector<std::string> Live() {
        std::vector<std::string> live;
        for (const auto& entity : Events().LiveEntities())
            live.push_back(dynamic_cast<ITrialRun&>(*entity).Id());
        return live;
    }
    IGlobalEventsGameContentService& Events() { return Project->Get<IGlobalEventsGameContentService>(); }

    LogCapture Log;
    FrameLoop Loop;
    Tables TheTables;
    KingdomNumber Kingdom;
    OpenScope Project = Scope::OpenRoot("Project");
    std::vector<EventCalendarData> Rows;
    std::vector<DefinitionData> Definitions;
};

TEST_F(GlobalEventsTests, FollowTheServersClockAlsoAfterASleep) {
    const DateTime start(2030, 5, 4, 12), end(2030, 5, 5, 12);
    Plan("Over", start - std::chrono::hours(24), start);
    Plan("Now");
    Plan("EndsNow", start, start + std::chrono::hours(6));
    Plan("Tonight", {2030, 5, 4, 20}, end);
    Plan("InADay", {2030, 5, 5, 18}, end + std::chrono::hours(24));
    Plan("Later", {2030, 5, 5, 18, 0, 1}, end + std::chrono::hours(24));
    Start();
    EXPECT_THAT(Live(), ElementsAre("Now", "EndsNow"));
    SetClock({2030, 5, 4, 20});
    EXPECT_THAT(Live(), ElementsAre("Now", "Tonight"));
    SetClock({2030, 5, 5, 18, 0, 2});
    EXPECT_THAT(Live(), ElementsAre("InADay"));
    EXPECT_THAT(told,
                ElementsAre("start Now", "start EndsNow", "end EndsNow", "clean EndsNow", "start Tonight",
                            "end Now", "clean Now", "end Tonight", "clean Tonight", "start InADay"));
}

TEST_F(GlobalEventsTests, FollowTheLastOfTheirKindOnlyWhenThatHasLeft) {
    const DateTime midnight(2030, 5, 5), end(2030, 5, 6);
    Plan("LeavesSlowly", {2030, 5, 4}, midnight - std::chrono::seconds(1));
    Plan(Rows.back().GameContentType, "Next", midnight, end);
    Plan(ContentType::Plinko, "Balls", midnight, end);
    Start();
    SetClock(midnight);
    EXPECT_THAT(Live(), ElementsAre("Balls")) << "the other kinds don't wait";
    Loop.Run(3);
    EXPECT_THAT(told, ElementsAre("start LeavesSlowly", "start Balls", "end LeavesSlowly",
                                  "clean LeavesSlowly", "start Next"));
}

TEST_F(GlobalEventsTests, WaitForTheirKingdom) {
    Plan("Fourth", {2030, 5, 4}, {2030, 5, 6}, 4, 2);
    Plan("ReadiedLast", {2030, 5, 4}, {2030, 5, 6}, 2, 3);
    Start();
    EXPECT_THAT(Live(), IsEmpty());
    Kingdom.SetupNewBiome(2, {});
    Loop.Run(1);
    EXPECT_TRUE(Log.Has("End Warmup Type: " + NameOf(Rows.front().GameContentType)));
    EXPECT_THAT(Live(), IsEmpty());
    Kingdom.SetupNewBiome(3, {});
    Kingdom.SetupNewBiome(4, {});
    Loop.Run(1);
    EXPECT_THAT(Live(), ElementsAre("Fourth", "ReadiedLast"));
}

TEST_F(GlobalEventsTests, LeaveTheirPlaceToOthersUntilTheirKingdomIsReached) {
    Plan("Late", {2030, 5, 4}, {2030, 5, 6}, 4, 4);
    Plan(Rows.back().GameContentType, "Early", {2030, 5, 4}, {2030, 5, 6});
    Start();
    EXPECT_THAT(Live(), ElementsAre("Early"));
    Kingdom.SetupNewBiome(4, {});
    Loop.Run(1);
    EXPECT_THAT(Live(), ElementsAre("Early")) << "one after the other";
    EXPECT_TRUE(Log.Has("Late is left out unless Early ends early"));
    Events().Deactivate([](Object& run) { return dynamic_cast<ITrialRun&>(run).Id() == "Early"; });
    Loop.Run(1);
    EXPECT_THAT(Live(), ElementsAre("Late"));
}

TEST_F(GlobalEventsTests, AreReadiedEarlyOnlyWhereTheyKeepNobodyOut) {
    Plan("Late", {2030, 5, 4}, {2030, 5, 6}, 4, 1);
    Plan(Rows.back().GameContentType, "Early", {2030, 5, 4, 20}, {2030, 5, 6});
    Start();
    SetClock({2030, 5, 4, 20});
    EXPECT_THAT(Live(), ElementsAre("Early"));
}

TEST_F(GlobalEventsTests, StartAlthoughOthersAreBroken) {
    for (const char* id : {"NoTable", "NoContent", "Throws", "Hangs", "BreaksAtStart", "NothingToDo",
                           "StartsLate", "BreaksAtEnd", "Sound"})
        Plan(id);
    Plan("Undefined");
    Definitions.pop_back();
    Start();
    EXPECT_THAT(Live(), ElementsAre("BreaksAtEnd", "Sound"));
    EXPECT_TRUE(Log.Has("no such picture"));
    EXPECT_TRUE(Log.Has("no such save"));
    EXPECT_TRUE(Log.Has("its warm-up doesn't end"));
    EXPECT_TRUE(Log.Has("GoogleSheet Content Invalid: " + NameOf(Rows.front().GameContentType)));
    EXPECT_TRUE(Log.Has("No table defines \"Undefined\""));
    Loop.Run(30);
    EXPECT_THAT(Live(), ElementsAre("StartsLate", "BreaksAtEnd", "Sound"));
    SetClock({2030, 5, 5, 12, 0, 1});
    EXPECT_THAT(Live(), IsEmpty());
}

TEST_F(GlobalEventsTests, AreFoundAndEndedByClassOrInterface) {
    Plan("Offer");
    Plan(ContentType::Plinko, "Balls");
    Plan(ContentType::DuckHunt, "NoKind");
    Start();
    EXPECT_THAT(told, ElementsAre("start Balls", "start Offer")) << "balls need their purse";
    EXPECT_EQ(Events().GetEntity<PlinkoRun>()->Id(), "Balls");
    EXPECT_EQ(Events().GetEntity<ITrialRun>()->Id(), "Offer");
    Events().Deactivate<PlinkoRun>();
    EXPECT_THAT(Live(), ElementsAre("Offer"));
    Events().Deactivate<ITrialRun>();
    EXPECT_THAT(Live(), IsEmpty());
}

TEST_F(GlobalEventsTests, BeginAnewAfterAReset) {
    Plan("Now");
    Plan("Tonight", {2030, 5, 4, 20});
    Plan("Hangs");
    Rows.back().StartDate = {2030, 5, 4, 20};
    Start();
    Project->Get<IGlobalEventsService>().ForceCancel();
    SetClock({2030, 5, 4, 21});
    EXPECT_THAT(Live(), IsEmpty()) << "a timer of the earlier runs is left";
    Start({2030, 5, 4, 22});
    EXPECT_THAT(Live(), ElementsAre("Now", "Tonight"));
}

TEST_F(GlobalEventsTests, AreChosenFromAThousandRows) {
    for (int day = 0; day < 1000; ++day)
        Plan("Day" + std::to_string(day), DateTime(2030, 5, 4) + std::chrono::days(day - 500),
             DateTime(2030, 5, 4) + std::chrono::days(day - 499) - std::chrono::seconds(1));
    Start();
    EXPECT_THAT(Live(), ElementsAre("Day500"));
}

}
