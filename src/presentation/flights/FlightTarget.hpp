#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/scene/Component.hpp"

namespace Presentation {

// Lets a counter pump when something lands on it; it is added to the counter with the first flight. Flights
// that land together, or while the counter itself grows or shrinks, never change its size for good.
class FlightTarget final : public engine::Component {
public:
    static FlightTarget& Of(engine::SceneObject& target);
    void Pump(float scale);

private:
    void SetSwelling(float swelling);

    float _swelling = 1;
    engine::Vector3 _restScale;
    engine::Vector3 _swollenScale; // as it was last set here: another one comes from somebody else
    engine::Tween _pump;
};

}
