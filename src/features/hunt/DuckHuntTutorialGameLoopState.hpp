#pragma once

#include "features/dialogues/IDialogueSystemService.hpp"
#include "features/hunt/DuckHuntGameLoopState.hpp"
#include "presentation/tutorial/ITutorialFactory.hpp"
#include "presentation/tutorial/ITutorialService.hpp"

namespace Features::Hunt {

// A player's first hunt: the ducks rise one after the other, and a hand points at one whenever he hesitates.
class DuckHuntTutorialGameLoopState final : public DuckHuntGameLoopState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
    engine::Task<> Exit(engine::CancellationToken token) override;

private:
    void OnDuckClick(DuckActor& duck) override;
    engine::Task<> Complete(engine::CancellationToken token) override;

    engine::Task<> ShowDucksFromBottom(engine::CancellationToken token);
    // There is one hand at most, and each call takes it away first.
    engine::Task<> ShowHandAfter(engine::Task<> wait);
    void HideHand();

    engine::Ref<Foundation::Actor> _activeHand;
    engine::CancellationSource _waiting;
    engine::Inject<Presentation::ITutorialService> _tutorialService;
    engine::Inject<Presentation::ITutorialFactory> _tutorialFactory;
    engine::Inject<Dialogues::IDialogueSystemService> _dialogueSystemService;
};

}
