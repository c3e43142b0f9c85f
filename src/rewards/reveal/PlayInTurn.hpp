#pragma once

#include "engine/tasks/Pace.hpp"
#include "engine/tasks/Together.hpp"
#include "rewards/items/GameRewardItemViewsFactory.hpp"

namespace Rewards {

// Lets the rewards of a reveal play an effect, so many seconds apart. Those without it take no part. Ends
// with the last of them.
template <class Effects>
engine::Task<> PlayInTurn(RewardItemViews rewards,
                          engine::Task<> (Effects::*effect)(engine::CancellationToken), double interval,
                          engine::CancellationToken token) {
    std::vector<engine::Task<>> effects;
    for (const auto& reward : rewards) {
        Effects* item = reward ? reward->Holder().template Get<Effects>() : nullptr;
        if (!item)
            continue;
        item->Init();
        effects.push_back((item->*effect)(token));
        if (interval > 0)
            co_await engine::Pause(interval, token);
    }
    co_await engine::WhenAll(std::move(effects));
}

}
