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

Task<> BlackJackGamePanelPresenter::MoveToBuildMeta() {
    const Ref<BlackJackGamePanel> panel = Panel();
    if (!co_await _tapGuard->LetsPanelsOpen() || !panel)
        co_return;
    _buildClicks.Clear();
    co_await _loadingScreen->FastShow();
    co_await _gameStateMachine->EnterState(Boot::GlobalState::LoadBuildMetaState);
}

}
