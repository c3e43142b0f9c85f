#include "features/raids/gates/GateView.hpp"

#include "engine/ui/Fades.hpp"

namespace Features::Raids {

using namespace engine;

void GateView::OnCreated() {
    _light->SetAlpha(0);
    _coins->SetAlpha(0);
    _eye->Holder().SetActive(false);
    _fire->SetActive(false);
}

void GateView::Open() {
    _isOpen = true;
    _button->SetInteractable(false);
    MoveAnchoredYTo(*_leaf, _leafHeight, 0.3)
        .SetEase(Ease::OutSine)
        .SetId("GateViewMonoComponent_GateOpenAnimation");
    _dust->Play();
}

void GateView::OpenWithCoins(SizeCoinsRewardType size) {
    Open();
    _coins->SetSprite(_coinsBySize.at(std::size_t(size)));
    for (const auto& shown : {_light, _coins})
        FadeTo(*shown, 1, 0.25).SetId("GateViewMonoComponent_ActivateRewardView");
}

void GateView::OpenWithDragon() {
    Open();
    _fire->SetActive(true);
    _stones->Play();
    Holder().SetAsLastSibling();
    ScaleTo(GetTransform(), 1.25f, 0.35).SetEase(Ease::OutBack);
    AwakeDragon(1.4f, 2);
}

void GateView::ShowDefeatedDragon() {
    MoveAnchoredYTo(*_leaf, _leafHeight * 0.6f, 0.3).SetEase(Ease::OutSine);
    AwakeDragon(1, 0.6f);
}

void GateView::AwakeDragon(float eyeScale, float fromScale) {
    _eye->Holder().SetActive(true);
    ScaleTo(*_eye, eyeScale, 1.5)
        .SetFrom(Vector3::All(fromScale))
        .SetEase(Ease::OutBack)
        .SetId("GateDragonEyeAnimationMonoComponent_AwakeDragon");
}

}
