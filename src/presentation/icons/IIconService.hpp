#pragma once

#include "engine/drawing/Sprite.hpp"
#include "engine/tasks/Task.hpp"
#include "rewards/model/RewardBase.hpp"

namespace Presentation {

// Knows the picture of each class of rewards: Get(engine::TypeOf<Rewards::EnergyReward>(), token).
class IIconService {
public:
    virtual ~IIconService() = default;
    // Waits for a picture that isn't there yet; none when it doesn't come in a few seconds.
    virtual engine::Task<engine::SpriteHandle> Get(Rewards::SharedReward reward,
                                                   engine::CancellationToken token) = 0;
    virtual engine::Task<engine::SpriteHandle> Get(const engine::Type& rewardClass,
                                                   engine::CancellationToken token) = 0;
    virtual engine::Task<> Initialize(engine::CancellationToken token) = 0;
    // An event's picture takes the place of the usual one for as long as the returned value lives.
    virtual engine::Subscription Add(const engine::Type& rewardClass, engine::SpriteHandle sprite) = 0;
    virtual void Remove(const engine::Type& rewardClass) = 0;
};

}
