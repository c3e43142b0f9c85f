#pragma once

#include "backend/GlobalTimeService.hpp"
#include "backend/MemoryTransport.hpp"
#include "backend/NakamaService.hpp"
#include "backend/balance/GlobalBalanceService.hpp"
#include "boot/analytics/AnalyticService.hpp"
#include "boot/start/StartPlan.hpp"
#include "engine/storage/Files.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "features/blackjack/bets/NextDeckStorage.hpp"
#include "features/blackjack/energy/EnergyService.hpp"
#include "features/collections/ChestDataService.hpp"
#include "features/progression/IKingdomAdvancementService.hpp"
#include "features/progression/KingdomAdvancementDataService.hpp"
#include "features/progression/ProgressionInstaller.hpp"
#include "features/shop/BundleRewardsService.hpp"
#include "publisher/LocalPublisherSdk.hpp"
#include "rewards/RewardsInstaller.hpp"
#include "rewards/applying/IGlobalRewardsService.hpp"
#include "rewards/lucky/LuckyBag.hpp"
#include "rewards/wallet/IShieldsService.hpp"
#include "savesystem/PlayerSaveLoadService.hpp"
#include "support/LogCapture.hpp"
#include "support/PatientReconnection.hpp"

#include <gmock/gmock.h>

#include <regex>
#include <unistd.h>

// The player's purse without a screen, in virtual time. The server outlives the game, which can be stopped
// and started at any moment.
class PurseGame : public testing::Test {
protected:
    PurseGame() { engine::SetDataFolder(Folder); }
    ~PurseGame() override {
        Kill();
        engine::SetDataFolder({});
        std::filesystem::remove_all(Folder);
    }

    // The tables of this test; those that it doesn't name are small and plain.
    std::map<std::string, std::string> Tables{
        {"Versions.Versions2", "VersionNumber\n0"},
        {"Balance.Game",
         "StartEnergy,StartMoney,EnergyForAdsReward,EnergyCounterTime,FirstTimeGateRobberyMoney\n"
         "30,1000,7,60,500"},
        {"Balance.Equality",
         "FromRewardType,FromRewardValue,ToRewardType,ToRewardValue\nEventCurrency,1,Money,50"},
        {"Balance.Lucky", "LuckyPlace,Count\nOne,1\nTwo,2\nThree,9\nThree,3"},
        {"Balance.InAppLucky", "LuckyPlace,InAppMinPrice,InAppMaxPrice,CountLucky\nInAppLucky,1000,2000,4"},
        {"EventBarTable.Balance", "HasLucky,Results,Reward\nfalse,1,1\ntrue,1,5"},
        {"Shop.ShopProducts", "ID,Price\nvault,\"$1,299.99\""},
        {"Main.BundleRewards",
         "ID,RewardType_0,RewardValue_0,RewardType_1,RewardValue_1\ngift,Money,500,Energy,20"},
        {"CoefficientBalance.Game", "Kingdoms,Money,Energy\n1,1.5,"},
        {"CoefficientBalance.Shop", "Kingdoms,Money,Energy\n1,1,"},
        {"CoefficientBalance.Chest", "Kingdoms,Money,Energy\n1,2,3"},
        {"Chest.Chest_Values",
         "Name_chest,Type_probabilities,Values\nRed_chest,Money,100\nRed_chest,Energy,5"},
        {"Chest.Chest_Probabilities",
         "Name_chest,Type_probabilities,ProbabilitiesNoLucky,ProbabilitiesLucky\nRed_chest,Money,100,100"},
        {"BlackJack.NextDeckMultipliers",
         "Energy,Reward_Multiplier,Fold_Cards_Multiplier\n0,1,1\n10,2,2\n10,3,3\n50,5,5"},
        {"KingdomAdvancement.Main",
         "Card_type,Card_name\nEnergy_capacity,Store\nShield_capacity,Wall\nBet,Bets"},
        {"KingdomAdvancement.Progress",
         "Card_type,Upgrade_number,Goal\nEnergy_capacity,1,1\nEnergy_capacity,2,5\n"
         "Shield_capacity,1,1\nShield_capacity,2,5\nBet,1,5"},
        {"KingdomAdvancement.EnergyCapacityAdvancement",
         "Level_card,EnergyForTimer,Capacity\n1,5,30\n2,8,40"},
        {"KingdomAdvancement.ShieldCardAdvancement", "Level_card,Count\n1,3\n2,4"},
        {"Main.QuestsDefinition", "Quest,Description\nOpenChest,Open {0} of {1} chests\n"
                                  "OpenDoor,Open a gate|Open {0} gates"},
    };

    // Until it goes, swords are worth something.
    std::shared_ptr<void> FoldEvent;

    void Start() {
        OpenGame();
        Await(Boot());
    }
    // Opens the game's services without waiting for anything.
    void OpenGame() {
        if (!Server)
            StartServer();
        Loop.emplace();
        Project = engine::Scope::OpenRoot("Project");
        Project->Bind<BackEnd::MemoryTransport, BackEnd::IHttpTransport>(&*Line);
        Project->Bind<PatientReconnection, BackEnd::IReconnectionService>();
        Project->Bind<Boot::AnalyticService, Boot::IAnalyticService>();
        Project->Bind<Publisher::LocalPublisherSdk, Publisher::IPublisherSdk>();
        Project->Bind<Boot::StartPlan>();
        Project->Bind<SaveSystem::PlayerSaveLoadService, SaveSystem::IPlayerSaveLoadService>();
        BackEnd::InstallBackend(*Project, "key");
        BackEnd::InstallBalance(*Project);
        Rewards::InstallRewards(*Project);
        Features::Progression::InstallProgression(*Project);
        Features::Collections::InstallChests(*Project);
        Features::Shop::InstallBundles(*Project);
        Features::BlackJack::InstallEnergy(*Project);
        Features::BlackJack::InstallBets(*Project);
        FoldEvent = Wallet().BeginFoldEvent();
    }
    engine::Task<> Boot() {
        while (!co_await Get<BackEnd::INakamaService>().Initialize({}))
            co_await engine::Seconds(1);
        co_await Get<BackEnd::IGlobalTimeService>().Initialize();
        auto& start = Get<Boot::StartPlan>();
        start.AddSave<SaveSystem::PlayerSaveLoadService, Rewards::LuckyBag>();
        start.RegisterOwners();
        co_await start.LoadSaves();
        co_await Get<SaveSystem::IPlayerSaveLoadService>()
            .Save(); // as the tutorial does, before there are any coins
        co_await Get<Balance::IGlobalBalanceService>().Initialize({});
        Get<Features::Shop::IBundleRewardsService>().LoadGoogleSheets();
        Get<Rewards::IGlobalRewardsService>().Initialize();
        co_await Wallet().Initialize();
        co_await Get<Features::Progression::IKingdomAdvancementDataService>().Initialize();
        Get<Features::Progression::IKingdomAdvancementService>().Initialize();
        Get<Rewards::IShieldsService>().Initialize();
        co_await Energy().Initialize();
        Get<Features::BlackJack::INextDeckStorage>().Initialize();
    }
    // As the system does it: nothing is finished, nothing is saved.
    void Kill() {
        Project.Close();
        Loop.reset();
    }
    void Restart() {
        Kill();
        Start();
    }

    template <class T>
    T& Get() {
        return Project->Get<T>();
    }
    Rewards::Wallet& Wallet() { return Get<Rewards::Wallet>(); }
    Features::BlackJack::IEnergyService& Energy() { return Get<Features::BlackJack::IEnergyService>(); }
    template <class T>
    T Await(engine::Task<T> task) {
        if (!Loop->RunUntil([&] { return task.IsFinished(); }))
            throw std::runtime_error("The task did not end within a minute");
        return task.Result();
    }
    // Time passes for the player and the server; the game, when it runs, has a second to notice.
    void Pass(std::chrono::seconds time) {
        Time += time;
        if (!Loop)
            return;
        Loop->RunFrame(engine::FrameLoop::UsualFrame, double(time.count()));
        Loop->Run(1);
    }
    // The wallet's changes among the calls since the last time, such as "money 5".
    std::vector<std::string> WalletCalls() {
        std::vector<std::string> changes;
        for (const std::string& call : Line->TakeCalls())
            if (call.starts_with("update_wallet "))
                changes.push_back(ChangeIn(call));
        return changes;
    }
    static Foundation::MetaData Why(std::string source = "Test") {
        return Foundation::MetaDataCreator::Create(std::move(source));
    }

    const std::filesystem::path Folder = testing::TempDir() + "purse-" + std::to_string(getpid());
    std::filesystem::path TablesFolder = Folder / "tables";
    LogCapture Log;
    engine::DateTime Time{2026, 12, 23, 18, 30};
    std::optional<GameServers::GameServer> Server;
    std::optional<BackEnd::ServerLine> Line;
    std::optional<engine::FrameLoop> Loop;
    engine::OpenScope Project;

private:
    void StartServer() {
        for (const auto& [name, rows] : Tables)
            engine::WriteFile(Folder / "tables" / (name + ".csv"), rows);
        Server.emplace(GameServers::GameServerSettings{
            .TablesFolder = TablesFolder, .ServerKey = "key", .Clock = [this] { return Time; }});
        Line.emplace(*Server);
    }
    static std::string ChangeIn(const std::string& call) {
        static const std::regex change(R"re(changeset[^{]*\{[^a-z]*(?:n\s*)?\\*"(\w+)\\*":\s*(-?\d+))re");
        std::smatch found;
        return std::regex_search(call, found, change) ? found.str(1) + " " + found.str(2) : call;
    }
};
