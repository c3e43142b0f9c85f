#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/scene/Component.hpp"

#include <optional>

namespace Presentation {

// Lets a counter pump when something lands on it. It is added to the counter with the first flight and knows
// its scale at rest, so that flights that land together never change it for good.
class FlightTarget final : public engine::Component {
public:
    static FlightTarget& Of(engine::SceneObject& target);
    void Pump(float scale);

private:
    std::optional<engine::Vector3> _restScale;
    engine::Tween _pump;
};

}
