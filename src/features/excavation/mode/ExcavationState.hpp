/*
 * Gives the mode's states their common services, a way to the panel's presenter and a way to play
 * sounds. The presenter is looked up by the panel's name at each call and not stored, so a state
 * can use it only while the panel service has one.
 */
#pragma once

#include "boot/modes/SceneService.hpp"
#include "features/excavation/mode/ExcavationGamePanelPresenter.hpp"
#include "features/excavation/mode/ExcavationGameSceneComponentsProvider.hpp"
#include "foundation/states/StateMachine.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Features::Excavation {

// The base of the mode's steps.
class ExcavationState : public Foundation::State {
protected:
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
    // Private, so that the states play sounds through PlaySound, which fixes the group and the
    // type.
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

}
