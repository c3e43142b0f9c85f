#pragma once

#include "features/blackjack/states/BlackJackState.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"

namespace Features::BlackJack {

// Chests and other rewards that wait are opened before the next hand.
class BlackJackGiveoutRewardsState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<Rewards::IGiveoutRewardsService> _giveoutRewardsService;
};

}
