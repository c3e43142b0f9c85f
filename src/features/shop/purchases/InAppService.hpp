#pragma once

#include "boot/IAnalyticService.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/progression/IQuestService.hpp"
#include "features/shop/IInAppService.hpp"
#include "publisher/IOnlineServices.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

namespace Features::Shop {

class InAppService final : public engine::Object, public IInAppService {
public:
    void Initialize() override;
    engine::Task<bool> BuyProduct(std::string id) override;

private:
    engine::Task<> ShowResult(bool isDone);
    engine::Task<> CountForQuests();

    engine::Subscriptions _subscriptions;
    engine::Inject<Publisher::IPurchaseStore> _store;
    engine::Inject<Boot::IAnalyticService> _analyticService;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Ui::ISinglePanelScenarioService> _singlePanelScenarioService;
    engine::Inject<Progression::IQuestService> _questService;
};

}
