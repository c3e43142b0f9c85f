#include "ui/panels/PanelAnimationsMonoComponent.hpp"

namespace Ui {

using namespace engine;

namespace {

// Counts an animation while it runs, however it ends.
struct PlayingMark {
    explicit PlayingMark(int& playing) : Playing(playing) { ++Playing; }
    PlayingMark(const PlayingMark&) = delete;
    PlayingMark& operator=(const PlayingMark&) = delete;
    ~PlayingMark() { --Playing; }
    int& Playing;
};

}

void PanelAnimationsMonoComponent::OnCreated() {
    _canvasGroup = Get<CanvasGroup>();
    _panelAnimation = Get<IPanelAnimation>();
    _panelAnimation->Initialize();
}

void PanelAnimationsMonoComponent::OnDestroyed() {
    if (_panelAnimation)
        _panelAnimation->Cleanup();
}

Task<> PanelAnimationsMonoComponent::Show() {
    const PlayingMark mark(_playing);
    SetInputState(true);
    if (_gameSimulatorService->IsSimulation())
        ForceShow();
    else
        co_await _panelAnimation->Show();
}

Task<> PanelAnimationsMonoComponent::Hide() {
    const PlayingMark mark(_playing);
    if (_gameSimulatorService->IsSimulation())
        ForceHide();
    else
        co_await _panelAnimation->Hide();
    SetInputState(false);
}

void PanelAnimationsMonoComponent::ForceShow() {
    SetInputState(true);
    _panelAnimation->ForceShow();
}

void PanelAnimationsMonoComponent::ForceHide() {
    SetInputState(false);
    _panelAnimation->ForceHide();
}

void PanelAnimationsMonoComponent::SetInputState(bool isInteractable) {
    _canvasGroup->Interactable = isInteractable;
    _canvasGroup->BlocksRaycasts = isInteractable;
}

}
