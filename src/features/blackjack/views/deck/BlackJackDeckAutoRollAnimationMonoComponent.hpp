#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IAutoRollService.hpp"
#include "features/blackjack/IDeckClickController.hpp"

namespace Features::BlackJack {

// A pose of one card of the deck.
struct CardAnimationSetup {
    engine::Ref<engine::Transform> CardTransform;
    engine::Vector3 Position, RotationEuler;
};
BOOST_DESCRIBE_STRUCT(CardAnimationSetup, (), (CardTransform, Position, RotationEuler))

// The deck's cards fan out while the player holds it, and stay so while it deals by itself.
class BlackJackDeckAutoRollAnimationMonoComponent final : public engine::Component {
public:
    void OnStarted() override;
    void OnDestroyed() override;

private:
    void OnPressProgress(float progress);
    void OnAutoRollChanged(bool isOn);
    void SetPressProgress(float value);
    void SpreadCards(float share);
    void ResetProgress();
    void PlayActivationPump();
    void PlayDeactivationPump();
    // Swells, sinks and comes to rest.
    void JoinOwnPump(float first, float second);

    std::vector<CardAnimationSetup> _cardsSetup, _activationPumpSetup;
    engine::Tween _resetTween;
    engine::Sequence _activationPumpSeq;
    float _pressProgress = 0;
    bool _autoRollCurrentState = false;
    engine::Subscriptions _subscriptions;
    engine::Inject<IAutoRollService> _autoRollService;
    engine::Inject<IDeckClickController> _deckClickController;
    BOOST_DESCRIBE_CLASS(BlackJackDeckAutoRollAnimationMonoComponent, (), (), (),
                         (_cardsSetup, _activationPumpSetup))
};

}
