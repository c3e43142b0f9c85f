#include "ui/loading/LoadingScreenService.hpp"

#include "ui/loading/InputLockPanel.hpp"

namespace Ui {

using namespace engine;
using Global::PanelName;

Task<> LoadingScreenService::FastShow() {
    _isCovering = true;
    if (auto* sounds = _soundsService.Find())
        sounds->PlayAudio(Presentation::SoundsGroupName::MainGameplay,
                          Presentation::AudioClipName::MainGamePlayClouds, Presentation::SoundType::Sound);
    LockInput();
    co_await _loadingScreen->FastShow();
    if (_isCovering)
        _loadingScreen->LoopShow();
}

Task<> LoadingScreenService::FastHide() {
    _isCovering = false;
    _panelService->HidePanelForce<InputLockPanel>();
    return _loadingScreen->FastHide();
}

Task<> LoadingScreenService::LockInput() {
    co_await _panelService->OpenPanelWithPresenter<InputLockPanelPresenter>(PanelName::InputLockPanel);
    if (!_isCovering)
        co_await _panelService->HidePanelForce(PanelName::InputLockPanel);
}

}
