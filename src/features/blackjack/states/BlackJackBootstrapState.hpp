#pragma once

#include "features/blackjack/IBlackJackInputToUIService.hpp"
#include "features/blackjack/IBlackJackScreen.hpp"
#include "features/blackjack/rewards/HandPayment.hpp"
#include "features/blackjack/states/BlackJackState.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "rewards/lucky/ILuckyService.hpp"

namespace Features::BlackJack {

// The player comes to the table. The steps up to the first scenario wait for each other, so whoever enters
// the mode knows when its screen is there.
class BlackJackBootstrapState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<IBlackJackInputToUIService> _inputService;
    engine::Inject<HandPayment> _payment;
    engine::Inject<Rewards::ILuckyService> _luckyService;
    engine::Inject<IBlackJackScreen> _screen;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

}
