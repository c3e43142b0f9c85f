#pragma once

#include "features/dialogues/IDialogueSystemService.hpp"
#include "features/raids/attack/BiomeAttackGameLoopState.hpp"
#include "presentation/tutorial/ITutorialFactory.hpp"
#include "presentation/tutorial/ITutorialService.hpp"

namespace Features::Raids {

// A player's first attack: a hand shows what to tap.
class BiomeAttackTutorialGameLoopState final : public BiomeAttackGameLoopState {
private:
    engine::Task<Target> ChooseTarget(engine::CancellationToken token) override;

    engine::Inject<Dialogues::IDialogueSystemService> _dialogueSystemService;
    engine::Inject<Presentation::ITutorialFactory> _tutorialFactory;
    engine::Inject<Presentation::ITutorialService> _tutorialService;
};

}
