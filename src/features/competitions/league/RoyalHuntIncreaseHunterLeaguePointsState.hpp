#pragma once

#include "features/competitions/league/HunterLeagueService.hpp"
#include "features/competitions/league/HunterLeagueWarmupEntity.hpp"
#include "features/hunt/IRoyalHuntIncreaseHunterLeaguePointsState.hpp"
#include "foundation/states/StateMachine.hpp"

namespace Features::Competitions {

// The points are the player's at once; the table shows them later.
class RoyalHuntIncreaseHunterLeaguePointsState final
    : public Foundation::State,
      public Hunt::IRoyalHuntIncreaseHunterLeaguePointsState {
public:
    engine::Task<> Enter(engine::CancellationToken token) override;

private:
    engine::Inject<HunterLeagueService> _league;
    engine::Inject<HunterLeagueWarmupEntity> _warmup;
    engine::Inject<Boot::IGameModesService> _gameModesService;
};

}
