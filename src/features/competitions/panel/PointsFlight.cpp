#include "features/competitions/panel/PointsFlight.hpp"

#include "engine/base/AtEnd.hpp"
#include "engine/tasks/Pace.hpp"
#include "rewards/items/RewardItemChestAnimationsMonoComponentPoints.hpp"

namespace Features::Competitions {

using namespace engine;

Task<> PointsFlight::Play(TemplateHandle view, int points, CancellationToken token) {
    const Ref flight(
        view.Instantiate<Rewards::RewardItemChestAnimationsMonoComponentPoints>(_canvas->UIRoot(), &*_run));
    const AtEnd remove([flight] {
        if (flight)
            flight->Holder().Destroy();
    });
    flight->SetText(points);
    flight->Init();
    flight->InitializeCallbackAttract();
    flight->PlayResourceIconAnimation();
    co_await Pause(0.24, token);
    co_await flight->PlayFlyingToPanelEffects(token);
}

}
