#pragma once

#include "features/blackjack/IBlackJackCustomRewardsScenarioService.hpp"
#include "features/blackjack/states/BlackJackState.hpp"

namespace Features::BlackJack {

// Plays what other features have queued for after a hand, such as a window or a gift.
class PostBlackJackCustomRewardsState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<IBlackJackCustomRewardsScenarioService> _scenarios{
        IBlackJackCustomRewardsScenarioService::PostRewardsScenario};
};

}
