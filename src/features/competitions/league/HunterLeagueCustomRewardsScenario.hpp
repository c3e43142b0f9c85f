#pragma once

#include "features/blackjack/IBlackJackCustomRewardsScenario.hpp"
#include "features/competitions/league/HunterLeagueService.hpp"
#include "features/competitions/panel/PointsFlight.hpp"

namespace Features::Competitions {

class HunterLeagueCustomRewardsScenario final : public engine::Object,
                                                public BlackJack::IBlackJackCustomRewardsScenario {
public:
    bool CanBePlayed() override { return _league->PointsToShow > 0; }
    engine::Task<> Apply(engine::CancellationToken token) override;

private:
    engine::Inject<HunterLeagueService> _league;
    engine::Inject<PointsFlight> _pointsFlight;
};

}
