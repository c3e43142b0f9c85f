#include "features/competitions/league/HunterLeagueCustomRewardsScenario.hpp"

#include "engine/tasks/Pace.hpp"

namespace Features::Competitions {

using namespace engine;

Task<> HunterLeagueCustomRewardsScenario::Apply(CancellationToken token) {
    co_await Pause(0.3, token);
    const auto points = int(std::exchange(_league->PointsToShow, 0));
    co_await _pointsFlight->Play(TemplateHandle("rewards/items/FlyingHunterLeague"), points, token);
}

}
