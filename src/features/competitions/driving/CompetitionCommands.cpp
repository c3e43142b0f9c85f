#include "features/competitions/driving/CompetitionCommands.hpp"

#include "boot/GameModeStateMachine.hpp"
#include "features/blackjack/states/BlackJackResolveScenarioState.hpp"
#include "features/competitions/ITournamentService.hpp"
#include "features/competitions/event/TournamentGameContentEntity.hpp"
#include "features/competitions/league/HunterLeagueGameContentEntity.hpp"
#include "features/competitions/league/HunterLeagueService.hpp"
#include "features/competitions/tournament/TournamentService.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/globalevents/IGlobalEventsRewardsService.hpp"

namespace Features::Competitions {

using namespace engine;
using Driving::DriveError;
using Words = Driving::Driver::Words;

namespace {

template <class Run>
Run& Running(Scope& project) {
    const auto run = project.Get<GlobalEvents::IGlobalEventsGameContentService>().GetEntity<Run>();
    if (!run)
        throw DriveError("it doesn't run now");
    return *run;
}

// As if the player had just come back to it, as soon as he has nothing else to do there.
void ReturnToTable(Scope& project) {
    project.Get<GlobalEvents::IGlobalEventsRewardsService>().ApplyGiveoutLogic(
        [&modes = project.Get<Boot::IGameModesService>()] {
            return modes.BlackJack()->EnterState<BlackJack::BlackJackResolveScenarioState>();
        });
}

}

void AddCompetitionCommands(Driving::Driver& driver, std::function<Scope&()> project) {
    driver.Add("stars COUNT: points of the tournament, as after a raid",
               [project](Words words) -> std::string {
                   if (words.size() != 1)
                       throw DriveError("how many?");
                   Running<TournamentGameContentEntity>(project())
                       .Container()
                       .Get<TournamentService>()
                       .IncreasePlayerScore(Driving::NumberIn<int>(words[0]));
                   ReturnToTable(project());
                   return {};
               });
    driver.Add(
        "league COUNT: points of the hunter league, as after a hunt", [project](Words words) -> std::string {
            if (words.size() != 1)
                throw DriveError("how many?");
            auto& league =
                Running<HunterLeagueGameContentEntity>(project()).Container().Get<HunterLeagueService>();
            league.PointsToShow += Driving::NumberIn<int>(words[0]);
            league.AddPoints(Driving::NumberIn<int>(words[0]));
            ReturnToTable(project());
            return {};
        });
    driver.Add("quest KIND COUNT: what the player did for his quests, such as: quest KillDuck 5",
               [project](Words words) -> std::string {
                   const auto kind = words.size() == 2
                                         ? TypeOf<Progression::QuestType>().ValueOf(std::string(words[0]))
                                         : std::nullopt;
                   if (!kind)
                       throw DriveError("which kind and how many?");
                   project().Get<Progression::IQuestService>().HandleProgressQuest(
                       Progression::QuestType(*kind), Driving::NumberIn<int>(words[1]));
                   return {};
               });
}

}
