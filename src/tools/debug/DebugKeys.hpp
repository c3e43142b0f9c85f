#pragma once

#include "engine/ui/Input.hpp"
#include "features/raids/IBotsService.hpp"
#include "publisher/IPublisherSdk.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

namespace Tools {

// Testers open the debug panel with D, and let somebody attack them with P. The keys come here only while no
// text field has them.
class DebugKeys final : public engine::Component, public engine::IKeyHandler {
public:
    void OnUpdate() override {
        if (!_input->Focused())
            _input->Focus(this);
    }
    void OnKey(engine::Key) override {}
    void OnText(const std::string& text) override;
    void OnFocusLost() override {}

private:
    engine::Inject<engine::Input> _input;
    engine::Inject<Publisher::IPublisherSdk> _publisherSdk;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Ui::ISinglePanelScenarioService> _singlePanelScenarioService;
    engine::Inject<Features::Raids::IBotsService> _botsService;
};

}
