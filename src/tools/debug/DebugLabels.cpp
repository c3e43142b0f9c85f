#include "tools/debug/DebugLabels.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "engine/templates/Templates.hpp"
#include "markov/blackjack/BlackJackMarkovChain.hpp"

namespace Tools {

using namespace engine;
using Global::PanelName;

void ChainLabel::OnUpdate() {
    if (const auto& table = _gameModesService->BlackJack()) {
        const bool isImproved = table->Resolve<Markov::BlackJackMarkovChain>()->IsImproveActive();
        _text->SetText(std::string("Current chain: ") + (isImproved ? "IMPROVE" : "BASE"));
    }
}

void DebugLabels::OnStarted() {
    _subscriptions +=
        _panelService->PanelOpened().Subscribe([this](PanelName panelName) { Label(panelName); });
}

void DebugLabels::Label(PanelName panelName) {
    if (panelName == PanelName::BlackjackGamePanel &&
        Publisher::GameDebugService::DebugEnabled(*_publisherSdk))
        TemplateHandle("debug/ChainLabel").Instantiate(_panelService->GetPanel(panelName)->Holder());
}

}
