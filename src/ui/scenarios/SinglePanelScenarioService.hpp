#pragma once

#include "ui/panels/IPanelService.hpp"
#include "ui/scenarios/IPanelTapGuard.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

namespace Ui {

class SinglePanelScenarioService final : public engine::Object,
                                         public ISinglePanelScenarioService,
                                         public engine::IDisposable {
public:
    engine::Task<> OpenPanel(Global::PanelName panelName) override;
    engine::Task<> OpenPanelWithoutInputCheck(Global::PanelName panelName) override {
        return ApplyPanelScenario(panelName);
    }
    engine::Task<> WaitForLast(engine::CancellationToken token) override;
    void Dispose() override { _cts.Cancel(); }

private:
    engine::Task<> ApplyPanelScenario(Global::PanelName panelName);
    engine::Task<> OpenSubPanel(Global::PanelName panelName);
    engine::Task<> PlayPanelScenario(Global::PanelName panelName);
    // Until the player has seen enough of the panel, or it is gone.
    engine::Task<> WaitForEnd(engine::Share<IPanelPresenterLogic> presenter, engine::Ref<PanelBase> panel);

    engine::Inject<IPanelService> _panelService;
    engine::Inject<IPanelTapGuard> _tapGuard;
    engine::CancellationSource _cts;
    bool _mainScenarioInProgress = false;
    int _windows = 0;
};

}
