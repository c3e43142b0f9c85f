#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/blackjack/IDeckViewService.hpp"
#include "features/blackjack/views/cards/BlackJackCardMaterialsProviderMonoComponent.hpp"
#include "features/blackjack/views/deck/BlackJackAutoRollViewMonoComponent.hpp"

namespace Features::BlackJack {

// Gives the deck's cards the back of now, for which they turn over, all but the lowest one.
class DeckLookMonoComponent final : public engine::Component {
public:
    void OnStarted() override;
    void OnDestroyed() override;

private:
    void TurnOver();
    // From 0 to 1. In the middle nobody sees the cards, which is when they change.
    void SetTurn(float share);
    void Show();

    std::vector<engine::Ref<engine::SpriteRenderer>> _lowerCards; // from the bottom up
    std::vector<engine::Ref<BlackJackCardMaterialsProviderMonoComponent>> _upperCards;
    engine::Ref<engine::Transform> _top; // the upper cards, with what is written on them
    engine::Ref<BlackJackAutoRollViewMonoComponent> _sign;
    engine::Tween _turn;
    engine::Subscription _look;
    engine::Inject<IDeckViewService> _deckViewService;
    BOOST_DESCRIBE_CLASS(DeckLookMonoComponent, (), (), (), (_lowerCards, _upperCards, _top, _sign))
};

}
