#include "boot/flow/LoadScenariosForBlackJackState.hpp"

#include "balance/IGlobalBalanceService.hpp"
#include "boot/GameModeStateMachine.hpp"
#include "features/competitions/ITournamentNakamaSaveLoadService.hpp"
#include "features/competitions/ITournamentRewardsScenarioFactory.hpp"
#include "features/globalevents/EventCalendarContainer.hpp"
#include "foundation/values/CurrentTime.hpp"

#include <algorithm>

namespace Boot {

using namespace engine;
using namespace Features::Competitions;
using namespace Features::GlobalEvents;

bool LoadScenariosForBlackJackState::TournamentRewardsExist() {
    const auto* saved = _container->Find<ITournamentNakamaSaveLoadService>();
    if (!saved || saved->Data().TournamentSaveData.empty())
        return false;
    const auto& calendar = Balance::TableOf<EventCalendarContainer>(
        _container->Get<Balance::IGlobalBalanceService>(), EventCalendarContainer::Events);
    return std::ranges::any_of(calendar.Get(), [&](const EventCalendarData& run) {
        return run.EndDate <= Foundation::CurrentTime::Now() &&
               saved->Data().TournamentSaveData.contains(GenerateId(run));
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
    EnterNext(GlobalState::LoadGameModesSceneState);
    co_return;
}

}
