#include "features/blackjack/views/deck/BlackJackMaskViewMonoComponent.hpp"

#include "engine/ui/Fades.hpp"

namespace Features::BlackJack {

using namespace engine;

void BlackJackMaskViewMonoComponent::OnStarted() {
    _subscriptions += _deckClickController->PointerDown().Subscribe([this] { OnDeckPressDown(); });
    _subscriptions += _deckClickController->PointerUp().Subscribe([this] { OnDeckPressUp(); });
    OnDeckPressUp();
}

void BlackJackMaskViewMonoComponent::OnDeckPressDown() {
    FadeTo(_deckClickController->IsCanBePressed() ? 0.25f : 0.15f, "MaskView OnDeckPressDown Fade");
}

void BlackJackMaskViewMonoComponent::OnDeckPressUp() { FadeTo(0, "MaskView OnDeckPressUp Fade"); }

void BlackJackMaskViewMonoComponent::FadeTo(float alpha, const char* id) {
    _maskFadeTween.Kill(Killing::Complete);
    _maskFadeTween = engine::FadeTo(*_maskSpriteRenderer, alpha, 0.01).SetId(id);
}

}
