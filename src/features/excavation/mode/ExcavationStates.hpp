/*
 * Declares the mode's states and their common base. The bootstrap state opens the panel and enters
 * the game loop, which handles the digging until the player goes home; the cleanup state then has
 * the panel and the scene components to put away. What several states use is injected in the base,
 * the rest in the state that needs it.
 */
#pragma once

#include "boot/IGameStateMachine.hpp"
#include "boot/modes/SceneService.hpp"
#include "features/excavation/mode/ExcavationGamePanelPresenter.hpp"
#include "foundation/states/StateMachine.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "ui/covers/ILoadingScreen.hpp"
#include "ui/panels/IPanelService.hpp"
#include "ui/panels/IPanelStorage.hpp"

namespace Features::Excavation {

// The ground itself is a panel.
class ExcavationGameSceneComponentsProvider final : public Boot::GameSceneComponentsProvider {};

// The base of the mode's steps.
class ExcavationState : public Foundation::State {
protected:
    // Asks the panel service each time, so no state holds a presenter of its own.
    ExcavationGamePanelPresenter& Presenter() const {
        return _panelService->GetPanelPresenter<ExcavationGamePanelPresenter>(
            Global::PanelName::ExcavationGamePanel);
    }
    void PlaySound(Presentation::AudioClipName clip) const {
        _soundsService->PlayAudio(Presentation::SoundsGroupName::MainGameplay, clip,
                                  Presentation::SoundType::Sound);
    }

    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<ExcavationRuntimeService> _runtimeService;
    engine::Inject<Boot::ISceneService<ExcavationGameSceneComponentsProvider>> _sceneService;

private:
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

// Opens the mode's panel, confirms that the mode is ready, and enters the game loop.
class ExcavationBootstrapState final : public ExcavationState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    // What adding the panel returned. It is a field, so it stays after Enter has finished.
    engine::Subscription _panel;
    engine::Inject<Ui::IPanelStorage> _panelStorage;
    engine::Inject<engine::Scope> _container;
};

// The player digs, stage after stage, until he goes home.
class ExcavationGameLoopState final : public ExcavationState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
    engine::Task<> Exit(engine::CancellationToken token) override;

private:
    void PrepareStage();
    void OnCellClick(GridPosition position, const engine::CancellationToken& token);
    engine::Task<> CompleteStage(int figure, engine::CancellationToken token);
    engine::Task<> OnHomeButtonClick();

    // Filled by Enter, and cleared by Exit or already on the way home.
    engine::Subscriptions _subscriptions;
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
    engine::Inject<Ui::ILoadingScreen> _loadingScreen;
    engine::Inject<Boot::IGameStateMachine> _gameStateMachine;
};

// Works without waiting and does not look at its token.
class ExcavationCleanupState final : public ExcavationState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;
};

}
