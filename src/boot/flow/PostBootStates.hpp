#pragma once

#include "boot/flow/StartState.hpp"
#include "boot/start/StartPlan.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenario.hpp"
#include "features/blackjack/IBlackJackCustomRewardsScenarioService.hpp"

#include <functional>

namespace Boot {

// The rest of the start, one state after the other, from the shop's products to the first mode.

// Tells the platform's store what the game sells.
class WarmupShopState final : public StartState {
    engine::Task<> Run(engine::CancellationToken token) override;
};

// Readies the next robbery and the starter pack, without which the game can go on.
class WarmUpFeaturesState final : public StartState {
    engine::Task<> Run(engine::CancellationToken token) override;
    engine::Inject<StartPlan> _startPlan;
};

// Knows what the player is to see when he first comes to the table.
class ScenarioState : public StartState {
protected:
    using Scenarios = Features::BlackJack::IBlackJackCustomRewardsScenarioService;
    using Scenario = engine::Share<Features::BlackJack::IBlackJackCustomRewardsScenario>;

    // As soon as the table stands, long after this state.
    engine::Task<> AddScenario(Features::GlobalEvents::ContentType contentType,
                               std::function<Scenario(Scenarios& queue)> make);
};

// Brings the kingdom's buildings up to date. A player who has finished his kingdom is paid for it at the
// table.
class LoadSavesState final : public ScenarioState {
    engine::Task<> Run(engine::CancellationToken token) override;
    bool HasFinishedKingdom();
    void SetupScenarioForBlackJack();
};

// Turns what is left of a past event's currency into something of worth.
class LoadLostWallets final : public StartState {
    engine::Task<> Run(engine::CancellationToken token) override;
};

// Queues what the player is to see when he first comes to the table.
class LoadScenariosForBlackJackState final : public ScenarioState {
    engine::Task<> Run(engine::CancellationToken token) override;
    engine::Inject<StartPlan> _startPlan;
    // Whether a tournament ended while the game was closed.
    bool TournamentRewardsExist();
    void AddTournamentScenarioAfterBlackJack();
};

// Loads the two scenes that stay for the whole run, and warms the others up.
class LoadGameModesSceneState final : public StartState {
    engine::Task<> Run(engine::CancellationToken token) override;
    // Out of the first scene, so that it outlives it.
    void MoveLoadingScreen();
};

class EndInitializationState final : public StartState {
    engine::Task<> Run(engine::CancellationToken token) override;
};

// A new player builds first, everybody else comes to the table.
class ResolveTutorialState final : public StartState {
    engine::Task<> Run(engine::CancellationToken token) override;
};

}
