#include "boot/flow/LoadSavesState.hpp"
#include "boot/flow/LoadScenariosForBlackJackState.hpp"
#include "boot/modes/GameModesService.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "features/competitions/ITournamentNakamaSaveLoadService.hpp"
#include "features/competitions/ITournamentRewardsScenarioFactory.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/kingdom/INextBiomeRewardScenarioFactory.hpp"
#include "features/kingdom/IUpgradeStorage.hpp"
#include "foundation/values/CurrentTime.hpp"
#include "rewards/applying/IBalanceRewardsService.hpp"

#include <gmock/gmock.h>

using namespace engine;
using namespace Features;
using namespace std::chrono_literals;
using GlobalEvents::ContentType;
using testing::ElementsAre;
using testing::NiceMock;
using testing::Return;
using testing::ReturnRef;

namespace {

struct Scenario final : Object, BlackJack::IBlackJackCustomRewardsScenario {
    Task<> Apply(CancellationToken) override { return {}; }
    bool CanBePlayed() override { return true; }
};

struct Queue final : BlackJack::IBlackJackCustomRewardsScenarioService {
    Subscription Add(ContentType, Share<BlackJack::IBlackJackCustomRewardsScenario>) override { return {}; }
    void Keep(ContentType contentType, Share<BlackJack::IBlackJackCustomRewardsScenario>) override {
        Added.push_back(contentType);
    }
    void Remove(ContentType) override {}
    Task<> ApplyScenarios(CancellationToken) override { return {}; }
    bool AnyCanBePlayed() const override { return !Added.empty(); }
    Task<> PlaySoon() override { return {}; }

    std::vector<ContentType> Added;
};

struct Table final : Boot::GameModeStateMachine {
    explicit Table(Scope* scope) : GameModeStateMachine(*scope) {}
    Task<> EnterBootstrapState() override { return {}; }
    Task<> EnterCleanupState() override { return {}; }
};

struct Flow final : Boot::IGameStateMachine {
    Task<> EnterState(Boot::GlobalState) override { return {}; }
    std::optional<Boot::GlobalState> CurrentState() const override { return {}; }
};

struct Buildings : Kingdom::IUpgradeStorage {
    MOCK_METHOD(Kingdom::BiomeData&, Data, (), (override));
    MOCK_METHOD(Foundation::IReadonlyProperty<int>&, AvailableUpgrades, (), (override));
    MOCK_METHOD(Foundation::IReadonlyProperty<int>&, CurrentUpgradesCount, (), (override));
    MOCK_METHOD(Task<>, Initialize, (), (override));
    MOCK_METHOD(Task<>, Save, (), (override));
    MOCK_METHOD(Task<bool>, TakeStep, (Kingdom::BuildingStep), (override));
    MOCK_METHOD(bool, DataExist, (), (const, override));
    MOCK_METHOD(Kingdom::BiomeData&, GetUpgradeDataFor, (int), (override));
    MOCK_METHOD(Task<>, AddBiome, (Kingdom::BiomeData), (override));
    MOCK_METHOD(Task<>, CleanupBiomesData, (), (override));
    MOCK_METHOD(Task<>, CheckBiomeBuildings, (), (override));
    MOCK_METHOD(Task<>, Broke, (int, std::string), (override));
    MOCK_METHOD(bool, AllMaxLevel, (), (const, override));
    MOCK_METHOD(Foundation::IProperty<std::vector<int>>&, Discounts, (), (override));
    MOCK_METHOD(void, UpdateCurrentUpgradesCount, (), (override));
    MOCK_METHOD(int, GetUpgradesCount, (), (const, override));
    MOCK_METHOD(std::int64_t, GetSumPriceUpgradesWhoDontBought, (int), (const, override));
};

struct Kingdoms : Kingdom::IBiomeService {
    MOCK_METHOD(Task<>, Initialize, (), (override));
    MOCK_METHOD(Task<>, LoadCurrentBiomesGroup, (CancellationToken), (override));
    MOCK_METHOD(void, InitializeBiomesMap, (), (override));
    MOCK_METHOD(bool, OnLastBiome, (), (const, override));
    MOCK_METHOD(int, GetCurrentKingdomLevel, (), (override));
    MOCK_METHOD(Task<bool>, SetupNewBiome, (), (override));
    MOCK_METHOD(Task<bool>, SetupNewBiome, (int, CancellationToken), (override));
    MOCK_METHOD(Task<>, InitializeMetaSave, (), (override));
    MOCK_METHOD(Foundation::IReadonlyProperty<std::shared_ptr<const Kingdom::BiomeConfig>>&,
                CurrentBiomeConfig, (), (override));
    MOCK_METHOD(std::shared_ptr<const Kingdom::BiomeConfig>, NextBiomeConfig, (), (const, override));
    MOCK_METHOD(Kingdom::IBiomesMap&, BiomesMap, (), (override));
    MOCK_METHOD(Task<>, CreateNewSaveForMeta, (), (override));
};

// What a kingdom pays is told by its number.
struct KingdomRewards final : Rewards::IBalanceRewardsService, Kingdom::INextBiomeRewardScenarioFactory {
    Rewards::RewardsList GetFullBiomeUpgradeReward() override {
        return {std::make_shared<Rewards::MoneyReward>(Number)};
    }
    std::int64_t GetFirstTimeGatesRobberyMoney() override { return 0; }
    Share<BlackJack::IBlackJackCustomRewardsScenario> Create(Rewards::RewardsList rewards) override {
        Paid = rewards.at(0)->Value();
        return Make<Scenario>();
    }

    int Number = 1;
    std::int64_t Paid = 0;
};

struct Tournaments final : Object,
                           Competitions::ITournamentNakamaSaveLoadService,
                           Competitions::ITournamentRewardsScenarioFactory {
    const Competitions::TournamentStorageData& Data() const override { return Saved; }
    Share<BlackJack::IBlackJackCustomRewardsScenario>
    Create(BlackJack::IBlackJackCustomRewardsScenarioService&) override {
        return Make<Scenario>();
    }
    Task<> Save() override { return {}; }
    void SaveInBatch() override {}
    void Load() override {}
    Task<> Clear() override { return {}; }
    Task<> InitializeAndLoad() override { return {}; }
    void RewriteExistSaveData() override {}

    Competitions::TournamentStorageData Saved;
};

class TableScenarios : public testing::Test {
protected:
    TableScenarios() {
        Project->Bind<Boot::StartPlan>();
        Project->Bind<Boot::GameModesService, Boot::IGameModesService>();
        Project->BindInstance<Boot::IGameStateMachine>(TheFlow);
        TableScope->BindInstance<BlackJack::IBlackJackCustomRewardsScenarioService>(TheQueue,
                                                                                    "PreRewardsScenario");
    }
    // What waits for the player when he comes to the table after this state.
    template <class State>
    std::vector<ContentType> QueuedBy() {
        const auto start = Project->Create<Foundation::InjectedStateMachine>(*Project);
        start->Add<State>();
        start->EnterState<State>();
        Loop.Run(1);
        EXPECT_THAT(TheQueue.Added, ElementsAre());
        Project->Get<Boot::IGameModesService>().BlackJack() = TheTable;
        TheTable->ConfirmInitialization();
        Loop.Run(1);
        return TheQueue.Added;
    }

    FrameLoop Loop;
    Flow TheFlow;
    Queue TheQueue;
    OpenScope Project = Scope::OpenRoot("Game");
    OpenScope TableScope = Project->OpenChild("Table");
    Share<Table> TheTable = TableScope->Create<Table>(&*TableScope);
};

}

TEST_F(TableScenarios, PayForTheKingdomThatThePlayerHasFinishedAndLeaves) {
    NiceMock<Buildings> buildings;
    NiceMock<Kingdoms> kingdoms;
    KingdomRewards rewards;
    Project->BindInstance<Kingdom::IUpgradeStorage>(buildings);
    Project->BindInstance<Kingdom::IBiomeService>(kingdoms);
    Project->BindInstance<Rewards::IBalanceRewardsService>(rewards);
    Project->BindInstance<Kingdom::INextBiomeRewardScenarioFactory>(rewards);
    ON_CALL(buildings, AllMaxLevel).WillByDefault(Return(true));
    ON_CALL(kingdoms, InitializeMetaSave).WillByDefault([&] {
        ++rewards.Number;
        return Task<>();
    });
    EXPECT_THAT(QueuedBy<Boot::LoadSavesState>(), ElementsAre(ContentType::BuildMeta));
    EXPECT_EQ(rewards.Paid, 1);

    TheQueue.Added.clear();
    TheTable->ResetInitialization();
    ON_CALL(kingdoms, OnLastBiome).WillByDefault(Return(true));
    EXPECT_THAT(QueuedBy<Boot::LoadSavesState>(), ElementsAre());
}

TEST_F(TableScenarios, PayForTournamentsThatEndedWhileTheGameWasClosed) {
    const DateTime now = *DateTime::Parse("2026-05-02 12:00:00");
    Foundation::CurrentTime::Set(now);
    Tournaments tournaments;
    Project->BindInstance<Competitions::ITournamentNakamaSaveLoadService>(tournaments);
    Project->BindInstance<Competitions::ITournamentRewardsScenarioFactory>(tournaments);
    auto& run = tournaments.Saved.TournamentSaveData["Spring 2026-04-30 12:00:00"];
    for (const auto& [end, isPaid] : {std::pair(now - 1s, true), {now, true}, {now + 1s, false}}) {
        run.EndDate = end;
        TheQueue.Added.clear();
        TheTable->ResetInitialization();
        EXPECT_EQ(QueuedBy<Boot::LoadScenariosForBlackJackState>().size(), isPaid ? 1u : 0u) << end.Text();
    }
}

// Waits for the table, as whatever is to be seen there does.
class Greeting final : public Object {
public:
    Task<> Prepare(CancellationToken token) {
        co_await _gameModesService->WaitForInitializationOf(Boot::GlobalState::LoadBlackJackState, token);
        IsReady = true;
    }
    bool IsReady = false;

private:
    Inject<Boot::IGameModesService> _gameModesService;
};

TEST_F(TableScenarios, KeepTheStartFromWaitingForTheTable) {
    Project->Bind<Greeting>();
    Project->Get<Boot::StartPlan>().At(Boot::StartMoment::TableScenarios, &Greeting::Prepare);
    const auto start = Project->Create<Foundation::InjectedStateMachine>(*Project);
    start->Add<Boot::LoadScenariosForBlackJackState>();
    const Task<> state = start->EnterState<Boot::LoadScenariosForBlackJackState>();
    Loop.Run(1);
    EXPECT_TRUE(state.IsFinished());
    EXPECT_FALSE(Project->Get<Greeting>().IsReady);
    Project->Get<Boot::IGameModesService>().BlackJack() = TheTable;
    TheTable->ConfirmInitialization();
    Loop.Run(1);
    EXPECT_TRUE(Project->Get<Greeting>().IsReady);
}
