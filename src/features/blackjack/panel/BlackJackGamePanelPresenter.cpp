#include "features/blackjack/panel/BlackJackGamePanelPresenter.hpp"

namespace Features::BlackJack {

using namespace engine;
using Global::PanelName;

Task<> BlackJackGamePanelPresenter::Initialize() {
    for (Button* button : {&Panel()->MoveToBuildMetaButton(), &Panel()->Next().BuildButton()})
        _buildClicks += button->Clicked.Subscribe([this] { MoveToBuildMeta(); });
    _subscriptions += Panel()->RulesButton().Clicked.Subscribe(
        [this] { _singlePanelScenarioService->OpenPanel(PanelName::BlackjackRulesPanel); });
    return {};
}

void BlackJackGamePanelPresenter::MoveToBuildMeta() {
    if (!_blackJackInputToUIService->CanInput()) {
        _blackJackInputToUIService->ClickAttempt();
        return;
    }
    _buildClicks.Clear();
    LeaveForBuildMeta();
}

Task<> BlackJackGamePanelPresenter::LeaveForBuildMeta() {
    co_await _loadingScreen->FastShow();
    co_await _gameStateMachine->EnterState(Boot::GlobalState::LoadBuildMetaState);
}

}
