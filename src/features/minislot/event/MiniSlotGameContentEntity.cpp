#include "features/minislot/event/MiniSlotGameContentEntity.hpp"

#include "balance/BalanceTables.hpp"
#include "engine/templates/ComponentTypes.hpp"
#include "features/globalevents/GameContentKinds.hpp"
#include "features/minigames/fold/FoldEventButton.hpp"
#include "features/minislot/event/MiniSlotButton.hpp"
#include "features/minislot/event/MiniSlotWaitingWinScenario.hpp"
#include "features/minislot/rules/MiniSlotSpinService.hpp"
#include "features/shop/ShopTables.hpp"
#include "foundation/tasks/Tolerate.hpp"
#include "logging/Log.hpp"

namespace Features::MiniSlot {

using namespace engine;

void MiniSlotGameContentEntity::InstallContainer(Scope& container) {
    container.Bind<MiniSlotNakamaSaveLoadService>();
    container.Bind<MiniSlotRuntimeDataService>();
    container.Bind<MiniSlotMultiplySpinService>();
    container.Bind<MiniSlotResultLockerService>();
    container.Bind<MiniSlotRandomRewardService>();
    container.Bind<MiniSlotSpinService>();
    container.Bind<MiniGames::FoldEventButton>();
}

Task<> MiniSlotGameContentEntity::LoadRecord() {
    co_await AddSave<MiniSlotNakamaSaveLoadService, MiniSlotRuntimeDataService>();
    auto& data = Container().Get<MiniSlotRuntimeDataService>();
    data.Initialize(LocalWarmupEntity().Tables());
    data.FinishGiveout();
}

Task<> MiniSlotGameContentEntity::PayRest() {
    auto& data = Container().Get<MiniSlotRuntimeDataService>();
    if (data.SaveData().ID == GenerateId(ContentData())) {
        Foundation::Tolerate<Log::MiniSlot>("The free spins that were left can't be played:", [this] {
            Container().Get<MiniSlotSpinService>().FinishBonusGame();
        });
        data.GiveOutAll();
    }
    return {};
}

Task<> MiniSlotGameContentEntity::ProcessInitializationLogic() {
    auto& data = Container().Get<MiniSlotRuntimeDataService>();
    if (data.SaveData().ID == GenerateId(ContentData()))
        Container().Get<MiniSlotSpinService>().SettleBet();
    co_await data.StartRun(ContentData()).Under(ContentAliveToken());
    data.GiveOut(); // a game that ended at the machine has left it
    auto& button = Container().Get<MiniGames::FoldEventButton>();
    button.Add(TemplateHandle("minislot/MiniSlotFoldButton"));
    button.ShowCurrency(true);
    AddScenario(BlackJack::IBlackJackCustomRewardsScenarioService::PreRewardsScenario,
                Container().Create<MiniSlotWaitingWinScenario>());
}

Task<> MiniSlotGameContentEntity::ProcessDeactivationLogic() {
    co_await While([this] { return bool(_gameModesService->MiniSlot()); });
    Container().Get<MiniGames::FoldEventButton>().Leave();
}

void AddMiniSlot() {
    Balance::BalanceTables::AddAll<MiniSlotDefinitionContainer, MiniSlotMultipliersContainer,
                                   MiniSlotProbabilitiesDataContainer, MiniSlotRewardsDataContainer>();
    constexpr bool sellsNothingYet = true;
    Balance::BalanceTables::Add<Shop::MiniShopContainer>("MiniSlot.Shop", sellsNothingYet);
    ComponentTypes::Add<MiniSlotButton>();
    GlobalEvents::GameContentKinds::Add<MiniSlotGameContentEntity>(GlobalEvents::ContentType::MiniSlot);
}

}
