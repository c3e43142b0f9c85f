#include "features/shop/buttons/ShopButtonAnimationMonoComponent.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/ui/Fades.hpp"

namespace Features::Shop {

using namespace engine;

void ShopButtonAnimationMonoComponent::PlayLockPump() {
    Tweens::KillOf(*_lockIcon);
    _lockIcon->SetLocalScale(Vector3::One());
    _lockIcon->SetLocalAngles({});
    Sequence pump;
    pump.Append(ScaleTo(*_lockIcon, _scaleMultiplier, _scaleDuration).SetEase(Ease::OutBack))
        .Append(RotateLocalTo(*_lockIcon, {0, 0, -_swingStrength}, _swingDuration / 2).SetEase(Ease::InOutSine))
        .Append(RotateLocalTo(*_lockIcon, {0, 0, _swingStrength}, _swingDuration / 2).SetEase(Ease::InOutSine))
        .Append(RotateLocalTo(*_lockIcon, {}, _swingDuration / 2).SetEase(Ease::OutCubic))
        .Append(ScaleTo(*_lockIcon, 1, _scaleDuration * 0.7f).SetEase(Ease::InSine))
        .SetId("Lock pump animation")
        .LinkTo(Holder());
}

void ShopButtonAnimationMonoComponent::PlayClaim() {
    _checkMark->Alpha = 0;
    _checkMark->GetTransform().SetLocalScale({});
    Sequence claim;
    claim.Append(ScaleTo(*_mainRoot, 0, _offDuration).SetEase(Ease::InOutQuad))
        .Append(ScaleTo(_checkMark->GetTransform(), 1, _onDuration).SetEase(Ease::OutBack))
        .Join(FadeTo(*_checkMark, 1, _onDuration))
        .SetId("Check mark animation")
        .OnComplete([this] {
            if (const auto stars = _effectsService->GetEffect(Presentation::EffectName::PoofShining)) {
                stars->GetTransform().SetPosition(GetTransform().Position());
                stars->Play();
            }
        })
        .LinkTo(Holder());
}

Task<> ShopButtonAnimationMonoComponent::PlayUnlock() {
    Tweens::KillOf(*_lockIcon);
    Sequence unlock;
    unlock.Append(PunchRotation(*_lockIcon, {0, 0, 14}, 0.2))
        .Append(ScaleTo(*_lockIcon, 1.4f, 0.1).SetEase(Ease::OutSine))
        .Append(ScaleTo(*_lockIcon, 0, 0.12).SetEase(Ease::InBack))
        .LinkTo(Holder());
    return unlock.Wait();
}

}
