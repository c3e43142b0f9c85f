#include "features/competitions/league/HunterLeagueCustomRewardsScenario.hpp"

#include "engine/tasks/Pace.hpp"
#include "foundation/scene/Actor.hpp"

namespace Features::Competitions {

using namespace engine;

Task<> HunterLeagueCustomRewardsScenario::Apply(CancellationToken) {
    Fly(int(std::exchange(_league->PointsToShow, 0)));
    return {};
}

Task<> HunterLeagueCustomRewardsScenario::Fly(int points) {
    const Ref<Foundation::Actor> button = _run->Button() ? _run->Button()->Actor() : nullptr;
    if (!button)
        co_return;
    const auto seen = CancellationSource::Linked({_run->ContentAliveToken(), button->DestroyToken()});
    co_await Pause(0.3, seen.Token());
    co_await _pointsFlight->Play(TemplateHandle("rewards/items/FlyingHunterLeague"), points, seen.Token());
}

}
