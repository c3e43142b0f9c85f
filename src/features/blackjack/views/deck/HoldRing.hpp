#pragma once

#include "engine/drawing/SpriteRenderer.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IDeckClickController.hpp"

namespace Features::BlackJack {

// Closes while the player holds the deck, to tell how long it takes until the deck deals by itself.
class HoldRing final : public engine::Component {
public:
    void OnCreated() override { Show(0); }
    void OnStarted() override {
        _subscriptions += _deckClickController->PressProgress().OnValueChanged(
            [this](const float& progress) { Show(progress); });
    }
    void OnDestroyed() override { _subscriptions.Clear(); }

private:
    // A tap is no hold: the ring comes when the finger stays.
    void Show(float progress) {
        constexpr float tap = 0.2f;
        const bool isHeld = progress > tap && progress < 1;
        _ring->GetMaterial().Arc = isHeld ? 360 * (progress - tap) / (1 - tap) : 0;
        _ring->SetEnabled(isHeld);
    }

    engine::Ref<engine::SpriteRenderer> _ring;
    engine::Subscriptions _subscriptions;
    engine::Inject<IDeckClickController> _deckClickController;
    BOOST_DESCRIBE_CLASS(HoldRing, (), (), (), (_ring))
};

}
