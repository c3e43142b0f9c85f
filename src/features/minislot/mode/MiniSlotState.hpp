#pragma once

#include "features/minislot/panel/MiniSlotAutoSpinRunner.hpp"
#include "foundation/states/StateMachine.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "tools/api/IGameSimulator.hpp"

namespace Features::MiniSlot {

// The spin that is being shown.
struct MiniSlotShownSpin {
    MiniSlotSpin Spin;
    std::shared_ptr<void> Haste; // as long as taps may hurry it
};

// The base of the mode's steps.
class MiniSlotState : public Foundation::State {
protected:
    MiniSlotGamePanelPresenter& Presenter() const {
        return _panelService->GetPanelPresenter<MiniSlotGamePanelPresenter>(
            Global::PanelName::MiniSlotGamePanel);
    }
    MiniSlotGamePanel& Panel() const { return *Presenter().Panel(); }
    MiniSlotSaveData& Record() const { return _dataService->SaveData(); }
    void PlaySound(Presentation::AudioClipName clip,
                   Presentation::SoundType type = Presentation::SoundType::Sound) const {
        _soundsService->PlayAudio(Presentation::SoundsGroupName::MiniSlotGameMode, clip, type);
    }
    bool GoesOnByItself() const { return _autoSpinRunner->IsAutoSpinEnabled() && _spinService->CanSpin(); }

    engine::Inject<MiniSlotShownSpin> _shownSpin;
    engine::Inject<MiniSlotSpinService> _spinService;
    engine::Inject<MiniSlotMultiplySpinService> _multiplySpinService;
    engine::Inject<MiniSlotAutoSpinRunner> _autoSpinRunner;
    engine::Inject<Ui::IPanelService> _panelService;
    engine::Inject<Tools::IGameSimulator> _gameSimulator;

private:
    engine::Inject<MiniSlotRuntimeDataService> _dataService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

}
