#pragma once

#include "features/dialogues/IDialogueSystemService.hpp"
#include "features/raids/gates/GatesRobberyGameLoopState.hpp"
#include "presentation/tutorial/ITutorialFactory.hpp"
#include "presentation/tutorial/ITutorialService.hpp"

namespace Features::Raids {

// Until the player's first perfect robbery a hand points at a gate, whenever he hesitates.
class GatesRobberyTutorialGameLoopState final : public GatesRobberyGameLoopState {
private:
    engine::Task<engine::Ref<GateView>> ChooseGate(engine::CancellationToken token) override;
    void Complete() override;
    engine::Task<> ShowHand(double afterSeconds, engine::CancellationToken token);

    engine::Inject<Dialogues::IDialogueSystemService> _dialogueSystemService;
    engine::Inject<Presentation::ITutorialFactory> _tutorialFactory;
    engine::Inject<Presentation::ITutorialService> _tutorialService;
};

}
