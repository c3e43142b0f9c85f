#pragma once

#include "boot/IGameModesService.hpp"
#include "features/competitions/ITournamentRewardsScenarioFactory.hpp"
#include "features/competitions/event/BlackJackTournamentRewardsScenario.hpp"
#include "features/globalevents/IGlobalEventsRewardsService.hpp"

namespace Features::Competitions {

class TournamentRewardsScenarioFactory final : public engine::Object,
                                               public ITournamentRewardsScenarioFactory {
public:
    engine::Share<BlackJack::IBlackJackCustomRewardsScenario>
    Create(BlackJack::IBlackJackCustomRewardsScenarioService& scenarioService) override;
    // As soon as the table waits for the player.
    engine::Task<> PlaySoon();

private:
    engine::Task<> Play();

    engine::Ref<BlackJackTournamentRewardsScenario> _waiting; // in the table's queue
    engine::Inject<engine::Scope> _project;
    engine::Inject<TournamentPayout> _payout;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<GlobalEvents::IGlobalEventsRewardsService> _globalEventsRewardsService;
};

}
