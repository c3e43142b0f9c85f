#pragma once

#include "balance/IGameConfigProvider.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/scenarios/SinglePanelScenarioMonoComponent.hpp"

namespace Features::Shop {

// Leads from a button to the coins on sale, which lie at the end of the shelves. It does nothing while the
// shop is closed.
class ShopMoneyPanelScenarioMonoComponent final : public Ui::SinglePanelScenarioMonoComponent {
protected:
    engine::Task<> OpenPanel() override;

private:
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Balance::IGameConfigProvider> _gameConfigProvider;

    BOOST_DESCRIBE_CLASS(ShopMoneyPanelScenarioMonoComponent, (Ui::SinglePanelScenarioMonoComponent), (), (),
                         ())
};

}
