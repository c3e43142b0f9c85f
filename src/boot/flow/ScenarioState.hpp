#pragma once

#include "boot/flow/StartState.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenario.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenarioService.hpp"

#include <functional>

namespace Boot {

// Knows what the player is to see when he first comes to the table.
class ScenarioState : public StartState {
protected:
    using Scenarios = Features::BlackJack::IBlackJackCustomRewardsScenarioService;
    using Scenario = engine::Share<Features::BlackJack::IBlackJackCustomRewardsScenario>;

    // As soon as the table stands, long after this state.
    engine::Task<> AddScenario(Features::GlobalEvents::ContentType contentType,
                               std::function<Scenario(Scenarios& queue)> make);
};

}
