#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/drawing/SpriteRenderer.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IAutoRollService.hpp"
#include "features/blackjack/IDeckClickController.hpp"

namespace Features::BlackJack {

// The deck gives way under the finger, stays down while it deals by itself, and jumps with each card of that.
class BlackJackDeckPumpMonoComponent final : public engine::Component {
public:
    // The first card of a draw, with the number 0, pumps more.
    void AutoRollPumpDeck(int pumpNum);

    void OnStarted() override;
    void OnDestroyed() override;

private:
    // How far the deck gives way, when it takes the tap and when it doesn't.
    struct Press {
        float Seconds, Scale, BodyY;
        engine::Vector2 Shadow;
        bool DarkensShadow;
    };
    static constexpr Press TakenPress{0.06f, 0.95f, -0.3f, {-0.07f, -0.14f}, true};
    static constexpr Press RefusedPress{0.05f, 0.985f, -0.05f, {-0.01f, -0.03f}, false};

    void OnDeckPressDown();
    void OnDeckPressUp();
    void PumpDeckDown(const Press& press);
    void PumpDeckUp();

    engine::Ref<engine::Transform> _deckPumpTransform, _shadowTransform;
    engine::Ref<engine::Transform> _autoRollDeckPumpTransform, _autoRollShadowTransform, _deckBodyTransform;
    engine::Ref<engine::SpriteRenderer> _shadowRenderer;
    float _deckBodyDefaultScale = 1;
    engine::Sequence _pumpSeq, _autoRollPumpSeq;
    bool _isButtonMovingDown = false;
    bool _isButtonWaitingMoveUp = false;
    engine::Subscriptions _subscriptions;
    engine::Inject<IDeckClickController> _deckClickController;
    engine::Inject<IAutoRollService> _autoRollService;

    BOOST_DESCRIBE_CLASS(BlackJackDeckPumpMonoComponent, (), (), (),
                         (_deckPumpTransform, _shadowTransform, _autoRollDeckPumpTransform,
                          _autoRollShadowTransform, _deckBodyTransform, _shadowRenderer))
};

}
