#pragma once

#include "engine/base/Event.hpp"
#include "engine/scene/SceneObject.hpp"

namespace engine {

// Pulls the particles of the systems that name it to its place.
class ParticleAttractor final : public Component {
public:
    // Raised for each particle that arrives.
    Event<> Attracted;

    // The share of a particle's life after which the pull begins; it arrives when its life ends.
    float Begin() const { return _begin; }

private:
    float _begin = 0.3f;

    BOOST_DESCRIBE_CLASS(ParticleAttractor, (), (), (), (_begin))
};

}
