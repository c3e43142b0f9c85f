/*
 * Runs a panel's showing and hiding through the IPanelAnimation beside it, and derives the panel's
 * input from two sources: the wish set by SetInputState and the number of covers. Leave stores its
 * hiding in _leaving, and from then on Show and Hide wait for that task instead of playing.
 */
#include "ui/panels/PanelAnimationsMonoComponent.hpp"

#include "engine/base/AtEnd.hpp"
#include "engine/scene/SceneObject.hpp"

namespace Ui {

using namespace engine;
using Presentation::AudioClipName;

void PanelAnimationsMonoComponent::OnCreated() {
    _canvasGroup = Get<CanvasGroup>();
    _panelAnimation = Get<IPanelAnimation>();
    _panelAnimation->Initialize();
}

void PanelAnimationsMonoComponent::OnDestroyed() {
    if (_panelAnimation)
        _panelAnimation->Cleanup();
}

Task<> PanelAnimationsMonoComponent::Leave() {
    // Hide starts while _leaving is still empty and so plays; a later call gets the stored task.
    if (!_leaving)
        _leaving = Hide();
    return *_leaving;
}

Task<> PanelAnimationsMonoComponent::Show() {
    if (_leaving)
        co_return co_await *_leaving;
    // Counted and not flagged: a new Show may raise this to 2 before a cut-off Hide lowers it to
    // 1, and IsPlaying stays true throughout.
    ++_playing;
    const AtEnd ended([this] { --_playing; });
    SetInputState(true);
    PlaySound(AudioClipName::MainGamePlayOpenOfferEventsPanels);
    co_await _panelAnimation->Show();
}

Task<> PanelAnimationsMonoComponent::Hide() {
    if (_leaving)
        co_return co_await *_leaving;
    ++_playing;
    const AtEnd ended([this] { --_playing; });
    PlaySound(AudioClipName::MainGamePlayExitPanel);
    co_await _panelAnimation->Hide();
    SetInputState(false);
}

void PanelAnimationsMonoComponent::PlaySound(AudioClipName clip) {
    auto* sounds =
        _isHeard && IsRunning() ? _soundsService.Find() : nullptr; // a give-out moves hidden ones too
    if (sounds)
        sounds->PlayAudio(Presentation::SoundsGroupName::MainGameplay, clip, Presentation::SoundType::Sound);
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
    _isInteractable = isInteractable;
    ApplyInputState();
}

void PanelAnimationsMonoComponent::CoverInput() {
    ++_covers;
    ApplyInputState();
}

void PanelAnimationsMonoComponent::UncoverInput() {
    --_covers;
    ApplyInputState();
}

void PanelAnimationsMonoComponent::ApplyInputState() {
    // After two CoverInput calls, one UncoverInput leaves _covers at 1 and the input off; the
    // second gives it back if _isInteractable is true.
    _canvasGroup->Interactable = _canvasGroup->BlocksRaycasts = _isInteractable && _covers == 0;
}

}
