#include "features/kingdom/boom/KingdomBoomGameContentEntity.hpp"

#include "balance/BalanceTables.hpp"
#include "features/globalevents/GameContentKinds.hpp"
#include "features/kingdom/boom/KingdomBoomBuildMetaState.hpp"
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

Task<> KingdomBoomGameContentEntity::ProcessInitializationLogic() {
    co_await AddSave<KingdomBoomSaveLoadService, KingdomBoomService>();
    auto& service = Container().Get<KingdomBoomService>();
    co_await service.Initialize(LocalWarmupEntity().RewardsBundle(), GlobalEvents::GenerateId(ContentData()));
    if (service.IsClaimed() || !service.CanBeWon()) {
        Deactivate();
        co_return;
    }
    AddButton(PanelName::KingdomBoomPanel, TemplateHandle("kingdom/KingdomBoomButton"));
    if (service.IsWon()) {
        BringTo(Boot::GlobalState::LoadBlackJackState, [&service](Boot::GameModeStateMachine& table) {
            service.BringPrizeTo(table);
            return Subscription();
        });
        co_return;
    }
    BringTo(Boot::GlobalState::LoadBuildMetaState, [this](Boot::GameModeStateMachine& site) {
        return site.FindStateType<KingdomBoomBuildMetaState>()
                   ? Subscription()
                   : site.AddState(Container().Create<KingdomBoomBuildMetaState>());
    });
}

void AddKingdomBoom() {
    Balance::BalanceTables::AddAll<KingdomBoomDefinitionContainer, KingdomBoomRewardBundlesContainer>();
    GlobalEvents::GameContentKinds::Add<KingdomBoomGameContentEntity>(GlobalEvents::ContentType::KingdomBoom);
    Ui::PanelPresenterTypes::Add<KingdomBoomPanelPresenter>(PanelName::KingdomBoomPanel);
}

}
