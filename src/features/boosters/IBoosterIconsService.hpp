#pragma once

#include "engine/drawing/Sprite.hpp"
#include "engine/tasks/Cancellation.hpp"
#include "engine/tasks/Task.hpp"
#include "features/boosters/kinds/BoosterType.hpp"

namespace Features::Boosters {

// The picture of each booster.
class IBoosterIconsService {
public:
    virtual ~IBoosterIconsService() = default;
    virtual engine::Task<> Initialize(engine::CancellationToken token) = 0;
    virtual engine::SpriteHandle Get(BoosterType boosterType) const = 0;
};

}
