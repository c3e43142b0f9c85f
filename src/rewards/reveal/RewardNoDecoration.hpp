#pragma once

#include "rewards/items/IPlayWithoutFlyingEffects.hpp"
#include "rewards/reveal/PlayInTurn.hpp"

namespace Rewards {

// Lets the rewards of an opened chest vanish where they stand, one after the other or all at once.
struct RewardNoDecoration {
    static engine::Task<> PlayResourcesEffects(RewardItemViews rewards, engine::CancellationToken token) {
        return PlayInTurn(std::move(rewards), &IPlayWithoutFlyingEffects::PlayRewardEffects, 0.16,
                          std::move(token));
    }
    static engine::Task<> PlayResourcesEffectsNoDelay(RewardItemViews rewards,
                                                      engine::CancellationToken token) {
        return PlayInTurn(std::move(rewards), &IPlayWithoutFlyingEffects::PlayRewardEffects, 0,
                          std::move(token));
    }
};

}
