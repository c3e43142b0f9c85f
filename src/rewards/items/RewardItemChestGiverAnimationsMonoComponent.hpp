#pragma once

#include "engine/drawing/Image.hpp"
#include "engine/drawing/Text.hpp"
#include "engine/particles/ParticleSystem.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "rewards/items/IPlayWithoutFlyingEffects.hpp"

namespace Rewards {

// A currency swells once more before it goes.
class RewardItemChestGiverAnimationsMonoComponent : public engine::Component,
                                                    public IPlayWithoutFlyingEffects {
public:
    void Init() override {}
    engine::Task<> PlayRewardEffects(engine::CancellationToken token) override;

protected:
    RewardItemChestGiverAnimationsMonoComponent(Presentation::AudioClipName sound, float sparkleSeconds)
        : _sound(sound),
          _sparkleSeconds(sparkleSeconds) {}

private:
    const Presentation::AudioClipName _sound;
    const float _sparkleSeconds;
    engine::Ref<engine::Transform> _commonScaleRoot;
    engine::Ref<engine::Text> _count;
    engine::Ref<engine::Image> _rewardIcon;
    engine::Ref<engine::ParticleSystem> _permanentStarsParticle;
    engine::Ref<engine::Transform> _raysShiningTransform;
    engine::Inject<Presentation::ISoundsService> _soundsService;

    BOOST_DESCRIBE_CLASS(RewardItemChestGiverAnimationsMonoComponent, (), (), (),
                         (_commonScaleRoot, _count, _rewardIcon, _permanentStarsParticle,
                          _raysShiningTransform))
};

}
