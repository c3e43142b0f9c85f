#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenario.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenarioService.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

namespace Features::BlackJack {

// Opens one panel, once.
class BlackJackShowSinglePanelScenario final : public engine::Object, public IBlackJackCustomRewardsScenario {
public:
    BlackJackShowSinglePanelScenario(IBlackJackCustomRewardsScenarioService& scenarioService,
                                     GlobalEvents::ContentType contentType, Global::PanelName panelName)
        : _scenarioService(scenarioService),
          _contentType(contentType),
          _panelName(panelName) {}

    bool CanBePlayed() override { return true; }
    engine::Task<> Apply(engine::CancellationToken) override {
        co_await _singlePanelScenarioService->OpenPanelWithoutInputCheck(_panelName);
        _scenarioService.Remove(_contentType);
    }

private:
    IBlackJackCustomRewardsScenarioService& _scenarioService;
    const GlobalEvents::ContentType _contentType;
    const Global::PanelName _panelName;
    engine::Inject<Ui::ISinglePanelScenarioService> _singlePanelScenarioService;
};

}
