#pragma once

#include "boot/GameModeStateMachine.hpp"
#include "boot/IGameModesService.hpp"
#include "boot/IGameStateMachine.hpp"
#include "features/dialogues/IDialogueSystemService.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "foundation/states/StateMachine.hpp"
#include "presentation/effects/IEffectsService.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "presentation/tutorial/ITutorialService.hpp"
#include "ui/covers/ILoadingScreen.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::Kingdom {

// Lets the player enjoy what he has built, then leads him to his next kingdom.
class BuildMetaCongratulationsState final : public Foundation::State {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Task<> ShowUI(engine::CancellationToken token);
    engine::Task<> PraiseFirstKingdom(engine::CancellationToken token);
    // Until the clouds cover the window.
    engine::Task<std::shared_ptr<void>> WaitForNext(engine::CancellationToken token);
    engine::Task<> MoveToNextBiome();

    engine::Inject<IBiomeService> _biomeService;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<Boot::IGameStateMachine> _gameStateMachine;
    engine::Inject<Presentation::IEffectsService> _effectsService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
    engine::Inject<Ui::ILoadingScreen> _loadingScreen;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Dialogues::IDialogueSystemService> _dialogueService;
    engine::Inject<Presentation::ITutorialService> _tutorialService;
};

}
