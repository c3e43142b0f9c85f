#pragma once

#include "engine/ui/Button.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

namespace Tools {

class DebugPanelOpenMonoComponent final : public engine::Component {
public:
    void OnCreated() override {
        _tap = _openButton->Clicked.Subscribe([this] {
            _singlePanelScenarioService->OpenPanelWithoutInputCheck(Global::PanelName::DebugPanel);
        });
    }

private:
    engine::Ref<engine::Button> _openButton;
    engine::Subscription _tap;
    engine::Inject<Ui::ISinglePanelScenarioService> _singlePanelScenarioService;

    BOOST_DESCRIBE_CLASS(DebugPanelOpenMonoComponent, (), (), (), (_openButton))
};

}
