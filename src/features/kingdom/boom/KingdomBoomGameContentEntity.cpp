#include "features/kingdom/boom/KingdomBoomGameContentEntity.hpp"

#include "balance/BalanceTables.hpp"
#include "features/globalevents/GameContentKinds.hpp"
#include "features/kingdom/boom/KingdomBoomCustomRewardsScenario.hpp"
#include "features/kingdom/boom/KingdomBoomPanel.hpp"
#include "features/kingdom/boom/KingdomBoomPanelPresenter.hpp"
#include "features/kingdom/boom/KingdomBoomService.hpp"
#include "ui/panels/PanelPresenterTypes.hpp"

namespace Features::Kingdom {

using namespace engine;
using Global::PanelName;

void KingdomBoomGameContentEntity::InstallContainer(Scope& container) {
    container.Bind<KingdomBoomService, GlobalEvents::IGameContentEntityNotifyDataProvider>();
    container.Bind<KingdomBoomSaveLoadService>();
}

Task<> KingdomBoomGameContentEntity::LoadRecord() {
    return AddSave<KingdomBoomSaveLoadService, KingdomBoomService>();
}

// The kingdom was finished in time, but the player has not come to the table since.
Task<> KingdomBoomGameContentEntity::PayRest() {
    auto& service = Container().Get<KingdomBoomService>();
    if (service.RunId() != GenerateId(ContentData()) || !service.IsWon())
        co_return;
    service.CreateRewards(LocalWarmupEntity().RewardsBundle());
    co_await service.Claim();
}

Task<> KingdomBoomGameContentEntity::ProcessInitializationLogic() {
    auto& service = Container().Get<KingdomBoomService>();
    co_await service.StartRun(GenerateId(ContentData())).Under(ContentAliveToken());
    if (service.IsClaimed() || !service.CanBeWon()) {
        Deactivate();
        co_return;
    }
    service.CreateRewards(LocalWarmupEntity().RewardsBundle());
    AddButton(PanelName::KingdomBoomPanel, TemplateHandle("kingdom/KingdomBoomButton"));
    AddScenario(BlackJack::IBlackJackCustomRewardsScenarioService::PreRewardsScenario,
                Container().Create<KingdomBoomCustomRewardsScenario>());
}

void AddKingdomBoom() {
    Balance::BalanceTables::AddAll<KingdomBoomDefinitionContainer, KingdomBoomRewardBundlesContainer>();
    GlobalEvents::GameContentKinds::Add<KingdomBoomGameContentEntity>(GlobalEvents::ContentType::KingdomBoom);
    Ui::PanelPresenterTypes::Add<KingdomBoomPanelPresenter>(PanelName::KingdomBoomPanel);
}

}
