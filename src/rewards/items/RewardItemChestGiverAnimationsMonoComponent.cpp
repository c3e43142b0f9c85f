#include "rewards/items/RewardItemChestGiverAnimationsMonoComponent.hpp"

#include "engine/ui/Fades.hpp"

namespace Rewards {

using namespace engine;

Task<> RewardItemChestGiverAnimationsMonoComponent::PlayRewardEffects(CancellationToken token) {
    ScaleTo(_permanentStarsParticle->GetTransform(), 0, _sparkleSeconds)
        .SetEase(Ease::InOutSine)
        .OnKill([stars = _permanentStarsParticle] {
            if (stars)
                stars->Stop();
        });
    _soundsService->PlayAudio(Presentation::SoundsGroupName::MainGameplay, _sound,
                              Presentation::SoundType::Sound);
    const float scale = _commonScaleRoot->LocalScale().x;
    Sequence leaving;
    leaving.Append(ScaleTo(*_commonScaleRoot, scale * 1.3f, 0.2).SetEase(Ease::OutSine))
        .Append(ScaleTo(*_commonScaleRoot, 0.5f, 0.2).SetEase(Ease::InSine))
        .Join(ScaleTo(*_raysShiningTransform, 0, 0.2).SetEase(Ease::InBack))
        .Join(FadeTo(*_rewardIcon, 0, 0.3).SetEase(Ease::InOutSine))
        .Join(FadeTo(*_count, 0, 0.3).SetEase(Ease::InOutSine))
        .SetId("Reward of a chest leaves " + Holder().Name())
        .LinkTo(*this);
    return leaving.Wait(std::move(token));
}

}
