#include "features/blackjack/panel/BlackJackGamePanelPresenter.hpp"

namespace Features::BlackJack {

using namespace engine;
using Global::PanelName;

Task<> BlackJackGamePanelPresenter::Initialize() {
    _buildClick = Panel()->MoveToBuildMetaButton().Clicked.Subscribe([this] { MoveToBuildMeta(); });
    _subscriptions += Panel()->RulesButton().Clicked.Subscribe(
        [this] { _singlePanelScenarioService->OpenPanel(PanelName::BlackjackRulesPanel); });
    return {};
}

void BlackJackGamePanelPresenter::MoveToBuildMeta() {
    if (!_blackJackInputToUIService->CanInput()) {
        _blackJackInputToUIService->ClickAttempt();
        return;
    }
    _buildClick = {};
    LeaveForBuildMeta();
}

Task<> BlackJackGamePanelPresenter::LeaveForBuildMeta() {
    co_await _loadingScreen->FastShow();
    co_await _gameStateMachine->EnterState(Boot::GlobalState::LoadBuildMetaState);
}

}
