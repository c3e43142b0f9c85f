#include "boot/flow/LoadScenariosForBlackJackState.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "features/competitions/ITournamentNakamaSaveLoadService.hpp"
#include "features/competitions/ITournamentRewardsScenarioFactory.hpp"
#include "foundation/values/CurrentTime.hpp"

#include <algorithm>

namespace Boot {

using namespace engine;
using namespace Features::Competitions;
using namespace Features::GlobalEvents;

bool LoadScenariosForBlackJackState::TournamentRewardsExist() {
    const auto* saved = _container->Find<ITournamentNakamaSaveLoadService>();
    return saved && std::ranges::any_of(saved->Data().TournamentSaveData, [](const auto& run) {
               return run.second.EndDate <= Foundation::CurrentTime::Now();
           });
}

void LoadScenariosForBlackJackState::AddTournamentScenarioAfterBlackJack() {
    AddScenario(ContentType::TournamentRewards,
                [factory = &_container->Get<ITournamentRewardsScenarioFactory>()](Scenarios& queue) {
                    return factory->Create(queue);
                });
}

Task<> LoadScenariosForBlackJackState::Run(CancellationToken) {
    const CancellationToken wholeRun = StateMachine().CancellationToken();
    if (TournamentRewardsExist())
        AddTournamentScenarioAfterBlackJack();
    _startPlan->Run(StartMoment::TableScenarios, wholeRun); // they wait for the table, which comes later
    EnterState(GlobalState::LoadGameModesSceneState);
    co_return;
}

}
