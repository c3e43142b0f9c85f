#pragma once

#include "features/blackjack/IBlackJackGamePanel.hpp"
#include "features/blackjack/IBlackJackRuntimeService.hpp"
#include "features/blackjack/views/table/EnvironmentFactory.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::BlackJack {

// Keeps one score bar on the blackjack screen, in the look of the current kingdom.
class ScoreBarsObserver final : public engine::Object {
public:
    void Initialize();

private:
    void SpawnScoreBar();

    engine::Subscriptions _subscriptions;
    engine::Inject<IBlackJackRuntimeService> _runtimeService;
    engine::Inject<IEnvironmentFactory> _environmentFactory;
    engine::Inject<Kingdom::IBiomeService> _biomeService;
    engine::Inject<Ui::IPanelService> _panelService;
};

}
