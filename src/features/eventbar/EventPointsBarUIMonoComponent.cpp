#include "features/eventbar/EventPointsBarUIMonoComponent.hpp"

#include "features/eventbar/EventPointsBarCounterUIMonoComponent.hpp"
#include "features/eventbar/EventPointsBarRewardsMonoComponent.hpp"
#include "features/handevents/EventBarReward.hpp"

namespace Features::EventBar {

using namespace engine;

void EventPointsBarUIMonoComponent::Initialize() {
    GetInChildren<EventPointsBarRewardsMonoComponent>()->Init(
        _eventBarRewardsService->CurrentReward().Rewards);
    GetInChildren<EventPointsBarCounterUIMonoComponent>()->Init();
}

}
