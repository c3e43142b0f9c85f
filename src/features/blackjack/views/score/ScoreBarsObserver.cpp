#include "features/blackjack/views/score/ScoreBarsObserver.hpp"

namespace Features::BlackJack {

void ScoreBarsObserver::Initialize() {
    _subscriptions +=
        _biomeService->CurrentBiomeConfig().OnValueChanged([this](const auto&) { SpawnScoreBar(); });
    _subscriptions += _panelService->PanelOpened().Subscribe([this](Global::PanelName panelName) {
        if (panelName == Global::PanelName::BlackjackGamePanel)
            SpawnScoreBar();
    });
    SpawnScoreBar();
}

void ScoreBarsObserver::SpawnScoreBar() {
    auto& scoreBar = _runtimeService->ScoreBar();
    if (scoreBar)
        scoreBar->Holder().Destroy();
    scoreBar = nullptr;
    if (const auto panel = _panelService->GetOpenedPanel<IBlackJackGamePanel>())
        scoreBar = _environmentFactory->SpawnScoreBar(panel->ScoreBarRoot());
}

}
