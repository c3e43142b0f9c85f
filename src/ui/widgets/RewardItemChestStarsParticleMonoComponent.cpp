#include "ui/widgets/RewardItemChestStarsParticleMonoComponent.hpp"

#include "engine/animation/Motions.hpp"

namespace Ui {

using namespace engine;

void RewardItemChestStarsParticleMonoComponent::DisableStarsParticle() {
    ScaleTo(*_starsParticleTransform, 0, 0.06).SetEase(Ease::OutSine).LinkTo(*this);
}

}
