/*
 * Lets the blackjack table show points that hunts have brought to the league. It can be played
 * only while the service still has some to show, and it shares that count with the league's other
 * parts through the injected service.
 */
#pragma once

#include "features/blackjack/IBlackJackCustomRewardsScenario.hpp"
#include "features/competitions/league/HunterLeagueService.hpp"
#include "features/competitions/panel/PointsFlight.hpp"
#include "features/globalevents/GameContentEntity.hpp"

namespace Features::Competitions {

class HunterLeagueCustomRewardsScenario final : public engine::Object,
                                                public BlackJack::IBlackJackCustomRewardsScenario {
public:
    // With zero waiting there is nothing to fly, so the scenario is passed over.
    bool CanBePlayed() override { return _league->PointsToShow > 0; }
    engine::Task<> Apply(engine::CancellationToken token) override;

private:
    // The player goes on meanwhile.
    engine::Task<> Fly(int points);

    engine::Inject<GlobalEvents::GameContentEntity> _run;
    engine::Inject<HunterLeagueService> _league;
    engine::Inject<PointsFlight> _pointsFlight;
};

}
