#pragma once

#include "features/autobattle/mode/AutoBattleShowState.hpp"
#include "features/blackjack/IAutoRollService.hpp"
#include "ui/scenarios/ISinglePanelScenarioService.hpp"

namespace Features::AutoBattle {

// Offers more turns to a player who has run out of them.
class AutoBattleUpdateMultiplierState final : public AutoBattleShowState {
protected:
    engine::Task<> Play(engine::CancellationToken token) override;

private:
    engine::Inject<AutoBattleTurnService> _turnService;
    engine::Inject<AutoBattleMultiplySpinService> _multiplySpinService;
    engine::Inject<BlackJack::IAutoRollService> _autoRollService;
    engine::Inject<Ui::ISinglePanelScenarioService> _singlePanelScenarioService;
};

}
