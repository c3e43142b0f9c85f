#pragma once

#include "boot/camera/ICameraService.hpp"
#include "engine/animation/Tween.hpp"
#include "engine/drawing/Image.hpp"
#include "engine/drawing/Text.hpp"
#include "engine/particles/ParticleSystem.hpp"
#include "presentation/canvas/IEffectsCanvas.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "rewards/items/IPlayFlyingToPanelEffects.hpp"
#include "rewards/items/RewardCounters.hpp"

namespace Rewards {

// Sends a reward's currency to its counter in small icons, while the view itself fades.
class RewardItemChestAnimationsMonoComponent : public engine::Component, public IPlayFlyingToPanelEffects {
public:
    void OnDestroyed() override;
    void Init() override;
    // From now on the counter feels each icon that lands.
    void InitializeCallbackAttract();
    engine::Task<> PlayFlyingToPanelEffects(engine::CancellationToken token) override;

protected:
    virtual RewardCounters::Counter FindCounter() const = 0;
    virtual void PlaySound() {}
    virtual void UpdateTargetPanel();

    void HideSparkle();
    // Lets rays and amount go, the amount to this height.
    engine::Sequence FadeAround(float countHeight);
    void PlaySound(Presentation::SoundsGroupName group, Presentation::AudioClipName clip) {
        _soundsService->PlayAudio(group, clip, Presentation::SoundType::Sound);
    }

    engine::Ref<engine::Text> _count;
    engine::Ref<engine::ParticleSystem> _resourceParticle;
    engine::Ref<engine::ParticleAttractor> _particleAttractor;
    engine::Ref<engine::Image> _rewardIcon;
    engine::Ref<engine::ParticleSystem> _permanentStarsParticle;
    engine::Ref<engine::Transform> _raysShiningTransform;
    float _sparkleSeconds = 0.3f;

    RewardCounters::Counter _effectComponent;
    engine::Inject<RewardCounters> _counters;

private:
    engine::Inject<Boot::ICameraService> _cameraService;
    engine::Inject<Presentation::IEffectsCanvas> _canvas;
    engine::Inject<Presentation::ISoundsService> _soundsService;
    engine::Subscription _landings;

    BOOST_DESCRIBE_CLASS(RewardItemChestAnimationsMonoComponent, (), (),
                         (_count, _resourceParticle, _particleAttractor, _rewardIcon, _permanentStarsParticle,
                          _raysShiningTransform, _sparkleSeconds),
                         ())
};

}
