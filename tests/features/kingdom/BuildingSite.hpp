#pragma once

#include "boot/GameModeStateMachine.hpp"
#include "boot/IGameModesService.hpp"
#include "features/boosters/IGlobalBoosterService.hpp"
#include "features/kingdom/IUpgradeStorage.hpp"
#include "features/kingdom/build/BuildMetaGameLoopState.hpp"
#include "features/kingdom/buildings/UpgradeBuildingMonoComponent.hpp"
#include "foundation/text/TextToLettersConverter.hpp"
#include "publisher/IPublisherSdk.hpp"
#include "support/WholeGame.hpp"

// The whole game with its player on the building site.
class BuildingSite : public WholeGame {
protected:
    void Start(std::int64_t money) {
        Play("clock 2031-05-06 12:00:00");                // a day without gifts
        Get<Publisher::IPublisherSdk>().ShowRatePopup(5); // he has given his stars
        GameServers::GameServer& server = Server.Line().Server;
        server.SetTable("Balance.Game", "StartEnergy,StartMoney\n50," + std::to_string(money) + "\n");
        // Crowns bring no coins here.
        server.SetTable(
            "KingdomAdvancement.Progress",
            "Card_type,Upgrade_number,Goal,Reward_type\nWinCombo,1,0,None\nEnergy_capacity,1,0,None\n");
        ASSERT_TRUE(RunTo(Boot::GlobalState::LoadBlackJackState));
        GoThere();
    }
    // It offers coins to a player who has too few.
    void StartWithShop(std::int64_t money) {
        Play("tutorial off");
        GameServers::GameServer& server = Server.Line().Server;
        server.SetTable("AdsBiomReward.BuildMetaMoneyReward",
                        "ProductId,NumberBiome,CoinsAmount\ncoins_now,1,8000\n");
        Start(money);
        server.SetTable("Balance.Game",
                        "StartEnergy,StartMoney,Shop\n50," + std::to_string(money) + ",true\n");
        Game->Restart(false);
        ASSERT_TRUE(RunTo(Boot::GlobalState::LoadBlackJackState));
        GoThere();
    }
    void GoThere() {
        Get<Boot::IGameStateMachine>().EnterState(Boot::GlobalState::LoadBuildMetaState);
        ASSERT_TRUE(Game->Running().Loop().RunUntil(
            [this] { return Site().IsActive<Features::Kingdom::BuildMetaGameLoopState>(); }));
        Run(1);
    }
    void LeaveByTheMenu(double secondsAway) {
        Run(0.2);
        Get<Boot::IGameStateMachine>().EnterState(Boot::GlobalState::LoadBlackJackState);
        Run(secondsAway);
    }
    Boot::GameModeStateMachine& Site() { return *Get<Boot::IGameModesService>().BuildMeta(); }
    const Features::Kingdom::BiomeElementUpgradeData& Building(int index) {
        return Get<Features::Kingdom::IUpgradeStorage>().Data().Building(index);
    }
    const Features::Kingdom::BuildMetaElementModel& Model(int building) {
        return Site().Resolve<Features::Kingdom::BuildMetaRuntimeService>()->ElementModels.at(building);
    }
    void Tap(int building) { Model(building).TargetElement->Button->Click(); }
    const engine::SpriteRenderer& Picture(int building) {
        return Model(building)
            .BuildBiomeElement->ResolveMonoComponent<Features::Kingdom::BuildMetaBuildingViewMonoComponent>()
            ->View();
    }
    int ShownLevel(int building) {
        return Model(building)
            .BuildBiomeElement->ResolveMonoComponent<Features::Kingdom::UpgradeBuildingMonoComponent>()
            ->Level();
    }
    // Whether its button tells what its next step costs.
    bool IsPriceRight(int building) {
        return Play("text Price/Text#" + std::to_string(building + 1)) ==
               Foundation::TextToLettersConverter::FormatValue(Building(building).PriceForNextStep());
    }
    void EndBuildersRush() {
        using namespace Features::Boosters;
        Get<IGlobalBoosterService>().Deactivate(BoosterType::BuildersRush);
    }
    std::int64_t Stored(const std::string& currency) { return Server.Line().Server.Balance(currency); }
    bool IsWorking() { return Site().Resolve<Features::Kingdom::IBuildMetaScenarioPool>()->IsWorking(); }
    void WaitForBuilders() {
        ASSERT_TRUE(Game->Running().Loop().RunUntil([this] { return !IsWorking(); }, 20));
    }
};
