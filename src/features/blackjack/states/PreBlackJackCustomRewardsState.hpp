/*
 * Declares the step that plays scenarios before a hand; the key given to the injection picks that
 * queue, not the one played after.
 */
#pragma once

#include "features/blackjack/IBlackJackCustomRewardsScenarioService.hpp"
#include "features/blackjack/states/BlackJackState.hpp"

namespace Features::BlackJack {

class PreBlackJackCustomRewardsState final : public BlackJackState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<IBlackJackCustomRewardsScenarioService> _scenarios{
        IBlackJackCustomRewardsScenarioService::PreRewardsScenario};
};

}
