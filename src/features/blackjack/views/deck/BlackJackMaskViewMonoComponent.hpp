#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/drawing/SpriteRenderer.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IDeckClickController.hpp"

namespace Features::BlackJack {

// Darkens the deck while a finger is on it, less when it takes no tap now.
class BlackJackMaskViewMonoComponent final : public engine::Component {
public:
    void OnStarted() override;
    void OnDestroyed() override { _subscriptions.Clear(); }

private:
    void OnDeckPressDown();
    void OnDeckPressUp();
    void FadeTo(float alpha, const char* id);

    engine::Ref<engine::SpriteRenderer> _maskSpriteRenderer;
    engine::Tween _maskFadeTween;
    engine::Subscriptions _subscriptions;
    engine::Inject<IDeckClickController> _deckClickController;
    BOOST_DESCRIBE_CLASS(BlackJackMaskViewMonoComponent, (), (), (), (_maskSpriteRenderer))
};

}
