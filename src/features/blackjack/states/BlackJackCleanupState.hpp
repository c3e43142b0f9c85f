#pragma once

#include "features/blackjack/IBlackJackGameService.hpp"
#include "features/blackjack/IBlackJackScreen.hpp"
#include "features/blackjack/ICardViewService.hpp"
#include "features/blackjack/rewards/HandPayment.hpp"
#include "features/blackjack/states/BlackJackState.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"

namespace Features::BlackJack {

class BlackJackCleanupState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<IBlackJackGameService> _gameService;
    engine::Inject<HandPayment> _payment;
    engine::Inject<ICardViewService> _cardViewService;
    engine::Inject<IBlackJackScreen> _screen;
    engine::Inject<Presentation::IFlyingEffectsService> _flyingEffectsService;
};

}
