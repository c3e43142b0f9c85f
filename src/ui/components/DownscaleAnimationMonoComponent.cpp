#include "ui/components/DownscaleAnimationMonoComponent.hpp"

#include "engine/animation/Motions.hpp"
#include "ui/widgets/RewardItemChestStarsParticleMonoComponent.hpp"

namespace Ui {

using namespace engine;

Task<> DownscaleAnimationMonoComponent::PlayAnimation(float delay) {
    co_await ScaleTo(GetTransform(), 0, 0.28)
        .SetEase(Ease::InBack)
        .SetDelay(delay)
        .SetId("Downscale animation " + Holder().Name())
        .OnStart([this] {
            if (auto* stars = GetInChildren<RewardItemChestStarsParticleMonoComponent>())
                stars->DisableStarsParticle();
        });
}

}
