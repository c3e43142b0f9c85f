/*
 * Hands the rewards of the current step to the reward view among its children, then lets the
 * points counter there set itself up. Both are looked up at each call.
 */
#include "features/eventbar/EventPointsBarUIMonoComponent.hpp"

#include "features/eventbar/EventBarReward.hpp"
#include "features/eventbar/EventPointsBarCounterUIMonoComponent.hpp"
#include "features/eventbar/EventPointsBarRewardsMonoComponent.hpp"

namespace Features::EventBar {

using namespace engine;

void EventPointsBarUIMonoComponent::Initialize() {
    GetInChildren<EventPointsBarRewardsMonoComponent>()->Init(
        _eventBarRewardsService->CurrentReward().Rewards);
    GetInChildren<EventPointsBarCounterUIMonoComponent>()->Init();
}

}
