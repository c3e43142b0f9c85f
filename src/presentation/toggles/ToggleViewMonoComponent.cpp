#include "presentation/toggles/ToggleViewMonoComponent.hpp"

#include "engine/animation/Motions.hpp"

namespace Presentation {

using namespace engine;

void ToggleViewMonoComponent::Show(bool disabled) {
    _on->SetActive(!disabled);
    _off->SetActive(disabled);
    _toggle->SetSprite(disabled ? _offSprite : _onSprite);
}

void ToggleViewMonoComponent::Initialize(bool disabled) {
    RectTransform& knob = _toggle->GetRect();
    _tween.Kill();
    knob.SetAnchoredPosition({KnobPlace(disabled), knob.AnchoredPosition().y});
    Show(disabled);
}

Task<> ToggleViewMonoComponent::SetToggle(bool disabled, float duration) {
    Show(disabled);
    _tween.Kill();
    _tween = MoveAnchoredXTo(_toggle->GetRect(), KnobPlace(disabled), duration)
                 .SetEase(Ease::OutBack)
                 .SetId("ToggleAudioViewMonoComponent");
    return _tween.Wait(DestroyToken());
}

}
