#include "features/competitions/driving/CompetitionCommands.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "features/blackjack/states/BlackJackResolveScenarioState.hpp"
#include "features/competitions/event/TournamentGameContentEntity.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"

namespace Features::Competitions {

using namespace engine;
using Driving::DriveError;

void AddCompetitionCommands(Driving::Driver& driver, std::function<Scope&()> project) {
    driver.Add("stars COUNT: points of the tournament, as if the player came back from a raid",
               [project = std::move(project)](Driving::Driver::Words words) -> std::string {
                   const auto tournament = project()
                                               .Get<GlobalEvents::IGlobalEventsGameContentService>()
                                               .GetEntity<TournamentGameContentEntity>();
                   const auto& table = project().Get<Boot::IGameModesService>().BlackJack();
                   if (!tournament || !table || words.size() != 1)
                       throw DriveError("how many, and in which tournament?");
                   tournament->Container().Get<TournamentService>().IncreasePlayerScore(
                       Driving::NumberIn<int>(words[0]));
                   table->EnterState<BlackJack::BlackJackResolveScenarioState>();
                   return {};
               });
}

}
