#pragma once

#include "rewards/items/IPlayFlyingToPanelEffects.hpp"
#include "rewards/reveal/PlayInTurn.hpp"

namespace Rewards {

// Sends the currencies of a reveal to their counters.
struct RewardAttractorsUIDecoration {
    static engine::Task<> MoveResourcesToPanels(RewardItemViews rewards, engine::CancellationToken token) {
        return PlayInTurn(std::move(rewards), &IPlayFlyingToPanelEffects::PlayFlyingToPanelEffects, 0.15,
                          std::move(token));
    }
};

}
