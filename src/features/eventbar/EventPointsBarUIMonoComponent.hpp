/*
 * Joins the points counter and the reward view under one component, which others can reach as
 * IEventPointsBar. It draws itself when it starts, and a later Initialize repeats the same work.
 */
#pragma once

#include "engine/scene/Component.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/eventbar/IEventBarRewardsService.hpp"
#include "features/eventbar/IEventPointsBar.hpp"
#include "rewards/model/RewardBase.hpp"

namespace Features::EventBar {

// A whole bar: points and rewards.
class EventPointsBarUIMonoComponent final : public engine::Component, public IEventPointsBar {
public:
    void OnStarted() override { Initialize(); }
    void Initialize() override;

private:
    engine::Inject<IEventBarRewardsService> _eventBarRewardsService;
};

}
