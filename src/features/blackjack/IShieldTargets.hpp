#pragma once

#include "engine/math/Vector.hpp"

#include <vector>

namespace engine {
class Transform;
}

namespace Features::BlackJack {

// The row of shields above the table, as flying shields know it. A component of the CommonPanel.
class IShieldTargets {
public:
    virtual ~IShieldTargets() = default;
    // Notes the places that are empty now; each call after it gives one of them, at the end the last place.
    virtual void SetCurrentShieldTargets() = 0;
    virtual engine::Vector3 GetCurrentShieldTargetPoint() = 0;
    virtual std::vector<engine::Transform*> GetIconsForPump() const = 0;
    // Over the place where a shield has landed.
    virtual void PlayPumpParticles(engine::Vector3 place) = 0;
};

}
