#pragma once

#include "features/blackjack/states/BlackJackState.hpp"
#include "features/raids/IBotsService.hpp"
#include "presentation/flights/IFlyingEffectsService.hpp"

namespace Features::BlackJack {

// Rivals attack and rob between two hands only.
class BlackJackBotsNewsState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<Raids::IBotsService> _botsService;
    engine::Inject<Presentation::IFlyingEffectsService> _flyingEffectsService;
};

}
