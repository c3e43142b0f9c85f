#pragma once

#include "features/blackjack/IBlackJackInputToUIService.hpp"
#include "features/blackjack/states/BlackJackState.hpp"

namespace Features::BlackJack {

// The last hand is settled, so windows may open and modes may begin again.
class BlackJackEnableInputState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<IBlackJackInputToUIService> _inputService;
};

}
