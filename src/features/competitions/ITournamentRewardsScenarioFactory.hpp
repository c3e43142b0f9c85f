#pragma once

#include "engine/base/Ref.hpp"

namespace Features::BlackJack {
class IBlackJackCustomRewardsScenario;
class IBlackJackCustomRewardsScenarioService;
}

namespace Features::Competitions {

class ITournamentRewardsScenarioFactory {
public:
    virtual ~ITournamentRewardsScenarioFactory() = default;
    // Pays for every tournament that has ended. It waits in the queue until the player comes to the table,
    // and leaves it by itself.
    virtual engine::Share<BlackJack::IBlackJackCustomRewardsScenario>
    Create(BlackJack::IBlackJackCustomRewardsScenarioService& scenarioService) = 0;
};

}
