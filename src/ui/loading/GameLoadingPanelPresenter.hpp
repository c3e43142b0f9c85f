#pragma once

#include "publisher/IPublisherSdk.hpp"
#include "ui/loading/GameLoadingPanel.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/panels/PanelPresenter.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

namespace Ui {

class GameLoadingPanelPresenter final : public PanelPresenter<GameLoadingPanel> {
public:
    engine::Task<> Initialize() override;
    // From 0 to 100.
    void SetProgress(float percent, const std::string& description, bool isImmediate = false);
    // Fills the bar, then fades away over the game, which takes taps already. Nothing is left to do when
    // clouds have covered the change.
    engine::Task<> MakeWay();
    // Tells that the start has failed, until the player wants to try again.
    engine::Task<> WaitForRetry();

private:
    // Makes room for the debug panel while it is open.
    void ShowUnless(Global::PanelName panelName, bool isOpen);
    void OnSupportButtonClick();
    bool DebugEnabled() const { return Publisher::GameDebugService::DebugEnabled(*_publisherSdk); }

    engine::Inject<IPanelService> _panelService;
    engine::Inject<ISinglePanelScenarioService> _singlePanelScenarioService;
    engine::Inject<Publisher::IPublisherSdk> _publisherSdk;
};

}
