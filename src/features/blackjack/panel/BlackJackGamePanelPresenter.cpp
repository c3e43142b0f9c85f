#include "features/blackjack/panel/BlackJackGamePanelPresenter.hpp"

#include "engine/base/AtEnd.hpp"
#include "engine/tasks/FrameLoop.hpp"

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
        MoveAfterHand();
        return;
    }
    _buildClicks.Clear();
    LeaveForBuildMeta();
}

Task<> BlackJackGamePanelPresenter::MoveAfterHand() {
    constexpr double patience = 3;
    if (std::exchange(_isMovingAfterHand, true))
        co_return;
    const AtEnd decided([this] { _isMovingAfterHand = false; });
    const double end = FrameLoop::Current().Time() + patience;
    co_await Until(
        [this, end] { return _blackJackInputToUIService->CanInput() || FrameLoop::Current().Time() > end; },
        Panel()->DestroyToken());
    if (_blackJackInputToUIService->CanInput())
        MoveToBuildMeta();
}

Task<> BlackJackGamePanelPresenter::LeaveForBuildMeta() {
    co_await _loadingScreen->FastShow();
    co_await _gameStateMachine->EnterState(Boot::GlobalState::LoadBuildMetaState);
}

}
