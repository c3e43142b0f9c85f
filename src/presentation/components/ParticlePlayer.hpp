#pragma once

#include "engine/particles/ParticleSystem.hpp"

#include <algorithm>

namespace Presentation {

// Gives an object particles that others set off, such as the sparks of a counter that receives coins.
class ParticlePlayer final : public engine::Component {
public:
    // The nearest one for an index beyond the ends.
    void PlayParticle(int index = 0) {
        if (!_animatedParticles.empty())
            _animatedParticles[std::size_t(std::clamp(index, 0, int(_animatedParticles.size()) - 1))]->Play();
    }

private:
    std::vector<engine::Ref<engine::ParticleSystem>> _animatedParticles;
    BOOST_DESCRIBE_CLASS(ParticlePlayer, (), (), (), (_animatedParticles))
};

}
