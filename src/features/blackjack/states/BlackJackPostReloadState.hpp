#pragma once

#include "features/blackjack/IBlackJackCustomRewardsScenarioService.hpp"
#include "features/blackjack/states/BlackJackState.hpp"

namespace Features::BlackJack {

// Asks whether somebody wants to show something after the hand. Each time that one has, it asks again.
class BlackJackPostReloadState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<IBlackJackCustomRewardsScenarioService> _scenarios{
        IBlackJackCustomRewardsScenarioService::PostRewardsScenario};
};

}
