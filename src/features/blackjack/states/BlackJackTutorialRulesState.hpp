#pragma once

#include "features/blackjack/IBlackJackRuntimeService.hpp"
#include "features/blackjack/states/BlackJackGuidedState.hpp"
#include "features/dialogues/IDialogueSystemService.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/panels/UIFactory.hpp"

namespace Features::BlackJack {

// What hands pay. It waits until the player has seen a few.
class BlackJackTutorialRulesState final : public BlackJackGuidedState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Task<> OnHandDealt() override {
        ++_counter;
        return {};
    }
    engine::Task<> ExplainRules(engine::CancellationToken token);
    // Over the darkened screen, until the player has opened them.
    engine::Task<> LeadToRules(engine::CancellationToken token);
    engine::Task<> WaitForRulesPanel(engine::CancellationToken token);

    int _counter = 0; // of hands, not of entries: a change of the bet makes one too
    engine::Inject<IBlackJackRuntimeService> _runtimeService;
    engine::Inject<IBlackJackTable> _table;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Ui::IUIFactory> _uiFactory;
    engine::Inject<Dialogues::IDialogueSystemService> _dialogueService;
};

}
