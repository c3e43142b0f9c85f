#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/blackjack/ICardLayoutService.hpp"

namespace Features::BlackJack {

// The flourish of a pair.
class BlackJackCardsTweenEffects final : public engine::Object {
public:
    // Before a bonus mode: the two cards swell and cross each other. It plays on by itself.
    void PreModeTwoCardsEffect(engine::CancellationToken token);

private:
    engine::Inject<ICardLayoutService> _cardLayoutService;
};

}
