#pragma once

#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenario.hpp"
#include "features/globalevents/GameContentEntity.hpp"
#include "foundation/values/CurrentTime.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

namespace Features::Offers {

// Shows a run's panel by itself, once.
class OfferPanelScenario final : public engine::Object, public BlackJack::IBlackJackCustomRewardsScenario {
public:
    explicit OfferPanelScenario(Global::PanelName panelName) : _panelName(panelName) {}
    bool CanBePlayed() override {
        return !_wasShown && Foundation::CurrentTime::Now() < _run->ContentData().EndDate;
    }
    engine::Task<> Apply(engine::CancellationToken) override {
        _wasShown = true;
        return _singlePanelScenarioService->OpenPanelWithoutInputCheck(_panelName);
    }

private:
    const Global::PanelName _panelName;
    bool _wasShown = false;
    engine::Inject<GlobalEvents::GameContentEntity> _run;
    engine::Inject<Ui::ISinglePanelScenarioService> _singlePanelScenarioService;
};

}
