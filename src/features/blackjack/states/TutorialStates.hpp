#pragma once

#include "features/blackjack/IBlackJackRuntimeService.hpp"
#include "features/blackjack/IBlackJackScreen.hpp"
#include "features/blackjack/states/GameLoopStates.hpp"
#include "features/blackjack/states/TutorialPointer.hpp"
#include "features/player/IDialogueSystemService.hpp"
#include "presentation/tutorial/ITutorialService.hpp"
#include "ui/panels/UIFactory.hpp"

namespace Features::BlackJack {

// The first hands of a new player. They are hands like all others, with a hand that points at what to do
// next, until the player has done it.
class BlackJackGuidedState : public BlackJackGameLoopState {
public:
    engine::Task<> Exit(engine::CancellationToken token) override;

protected:
    void OnDeckClick() override;

    engine::Inject<TutorialPointer> _pointer;
    engine::Inject<Presentation::ITutorialService> _tutorialService;
};

// Tap the deck. The second hand completes it.
class BlackJackTutorialCoreGameLoopState final : public BlackJackGuidedState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
    engine::Task<> Exit(engine::CancellationToken token) override;

private:
    void OnNextDeckClick() override {}
    engine::Task<> OnHandDealt() override;

    int _tutorialSteps = 0;
    engine::Inject<IBlackJackScreen> _screen;
};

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
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Ui::IUIFactory> _uiFactory;
    engine::Inject<Player::IDialogueSystemService> _dialogueService;
};

// Hold the deck.
class BlackJackTutorialAutoRollState final : public BlackJackGuidedState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    void OnNextDeckClick() override {}
    engine::Task<> OnHandDealt() override;
};

// Raise the bet.
class BlackJackTutorialNextDeckState final : public BlackJackGuidedState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    void OnDeckClick() override;
    void OnNextDeckClick() override;
    void Complete();
};

}
