#pragma once

#include "engine/scene/SceneObject.hpp"

namespace Ui {

// Knows the sparkle around a reward, which must not outshine it while it goes.
class RewardItemChestStarsParticleMonoComponent final : public engine::Component {
public:
    void DisableStarsParticle();

private:
    engine::Ref<engine::Transform> _starsParticleTransform;

    BOOST_DESCRIBE_CLASS(RewardItemChestStarsParticleMonoComponent, (), (), (), (_starsParticleTransform))
};

}
