#include "ui/loading/LoadingScreenService.hpp"

#include "engine/base/AtEnd.hpp"
#include "ui/loading/InputLockPanel.hpp"

namespace Ui {

using namespace engine;
using Global::PanelName;

Task<std::shared_ptr<void>> LoadingScreenService::Cover() {
    co_await FastShow();
    co_return std::shared_ptr<void>(new AtEnd([service = Ref(*this)] { service->FastHide(); }));
}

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
    if (_lock)
        _panelService->HidePanelForce(PanelName::InputLockPanel);
    return _loadingScreen->FastHide();
}

Task<> LoadingScreenService::LockInput() {
    if (_panelService->IsOpen(PanelName::InputLockPanel))
        co_return; // a give-out's, which may go on when the cover is gone
    const auto presenter =
        co_await _panelService->OpenPanelWithPresenter<InputLockPanelPresenter>(PanelName::InputLockPanel);
    _lock = presenter->Panel();
    if (!_isCovering)
        co_await _panelService->HidePanelForce(PanelName::InputLockPanel);
}

}
