#pragma once

#include "engine/math/Vector.hpp"
#include "engine/scene/Component.hpp"

namespace Presentation {

// Grows to a scale and back without end.
class ScaleAnimation final : public engine::Component {
public:
    void OnStarted() override;

private:
    float _duration = 0.25f; // of one way, in seconds
    engine::Vector3 _scale = engine::Vector3::One();
    BOOST_DESCRIBE_CLASS(ScaleAnimation, (), (), (), (_duration, _scale))
};

}
