#include "features/notifications/BiomeAttackRequestHandler.hpp"

#include "engine/reflection/JsonText.hpp"
#include "ui/hud/CommonPanelPresenter.hpp"
#include "ui/hud/CrownsCounterMonoComponent.hpp"

namespace Features::Notifications {

using namespace engine;
using Global::PanelName;

namespace {

struct BiomeAttackRequestData {
    int BiomeId = 0;
    int BuildIndex = -1;
    std::string enemyUserId;
};
BOOST_DESCRIBE_STRUCT(BiomeAttackRequestData, (), (BiomeId, BuildIndex, enemyUserId))

}

void BiomeAttackRequestHandler::Apply(const BackEnd::Notification& notification) {
    if (_shieldsService->Shields() > 0) {
        UpdateShields();
        return;
    }
    auto raid = FromJsonText<BiomeAttackRequestData>(notification.content);
    _upgradeStorage->Broke(raid.BuildIndex, std::move(raid.enemyUserId));
    UpdateLevel();
}

Task<> BiomeAttackRequestHandler::UpdateShields() {
    co_await _shieldsService->UpdateCurrentCountShields();
    _panelService->GetPanelPresenter<Ui::CommonPanelPresenter>(PanelName::CommonPanel)
        .ForceUpdateShieldsView();
}

Task<> BiomeAttackRequestHandler::UpdateLevel() {
    co_await _countBuildingsService->Update();
    if (const auto panel = _panelService->GetOpenedPanel<Ui::CommonPanel>())
        panel->LevelView->ResolveMonoComponent<Ui::CrownsCounterMonoComponent>()->UpdateView();
}

}
