#pragma once

#include "engine/scopes/Inject.hpp"
#include "engine/ui/Button.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

namespace Ui {

// Lets a button open a window without code.
class SinglePanelScenarioMonoComponent : public engine::Component {
public:
    void OnStarted() override;

protected:
    // Ends when the window is closed again, or at once when it may not open now.
    virtual engine::Task<> OpenPanel() { return _singlePanelScenarioService->OpenPanel(PanelName); }

    Global::PanelName PanelName{};
    engine::Ref<engine::Button> OpenButton; // its own object's when none is named

private:
    engine::Inject<ISinglePanelScenarioService> _singlePanelScenarioService;
    engine::Subscription _click;

    BOOST_DESCRIBE_CLASS(SinglePanelScenarioMonoComponent, (), (), (PanelName, OpenButton), ())
};

}
