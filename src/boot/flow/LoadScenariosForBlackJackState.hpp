#pragma once

#include "boot/flow/ScenarioState.hpp"
#include "boot/start/StartPlan.hpp"

namespace Boot {

// Queues what the player is to see when he first comes to the table.
class LoadScenariosForBlackJackState final : public ScenarioState {
    engine::Task<> Run(engine::CancellationToken token) override;
    engine::Inject<StartPlan> _startPlan;
    // Whether a tournament ended while the game was closed.
    bool TournamentRewardsExist();
    void AddTournamentScenarioAfterBlackJack();
};

}
