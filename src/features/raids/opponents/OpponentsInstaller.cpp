/*
 * Registers the balance table from which the sums are drawn, binds the opponents' services and
 * enters them into the start plan.
 */
#include "features/raids/opponents/OpponentsInstaller.hpp"

#include "balance/BalanceTables.hpp"
#include "balance/GatesRobberyRewardsDataContainer.hpp"
#include "boot/start/StartPlan.hpp"
#include "features/raids/opponents/FakePlayersService.hpp"

namespace Features::Raids {

void InstallOpponents(engine::Scope& scope) {
    Balance::BalanceTables::Add<Balance::GatesRobberyRewardsDataContainer>();
    scope.Bind<FakePlayersSaveLoadService, IFakePlayersSaveLoadService>();
    scope.Bind<FakePlayersService, IFakePlayersService>();
    auto& start = scope.Get<Boot::StartPlan>();
    // Pairs the save with the service that reads and writes it; the loaded victim decides whether
    // Initialize() chooses a new one.
    start.AddSave<FakePlayersSaveLoadService, FakePlayersService>();
    start.At(Boot::StartMoment::Opponents, &IFakePlayersService::Initialize);
}

}
