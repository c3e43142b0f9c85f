#include "features/magicnumber/MagicNumberGift.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/Pace.hpp"
#include "features/hints/BundleHintCallerMonoComponent.hpp"

namespace Features::MagicNumber {

using namespace engine;

void MagicNumberGift::OnStarted() {
    Get<Hints::BundleHintCallerMonoComponent>()->Initialize(_rewardClaimService->BundleReward());
    _idle = Sequence();
    _idle.Append(ScaleTo(*_pumpTransform, {1.06f, 0.94f, 1}, 0.14).SetEase(Ease::OutSine))
        .Append(ScaleTo(*_pumpTransform, {0.95f, 1.07f, 1}, 0.16).SetEase(Ease::InOutSine))
        .Append(ScaleTo(*_pumpTransform, 1, 0.2).SetEase(Ease::InOutSine))
        .AppendInterval(1.1)
        .SetLoops(-1)
        .LinkTo(Holder());
}

Task<> MagicNumberGift::PlayIconPump(CancellationToken token) {
    constexpr Vector3 tall{1.1f, 1.5f, 1}, wide{1.5f, 1.1f, 1};
    _idle.Kill();
    _pumpTransform->SetLocalScale(Vector3::One());
    Sequence pump;
    pump.Append(ScaleTo(*_pumpTransform, tall, 0.12).SetEase(Ease::OutSine));
    for (int jump = 0; jump < 3; ++jump)
        pump.Append(ScaleTo(*_pumpTransform, wide, 0.2).SetEase(Ease::InOutSine))
            .Append(ScaleTo(*_pumpTransform, tall, 0.2).SetEase(Ease::InOutSine));
    pump.Append(ScaleTo(*_pumpTransform, wide, 0.2).SetEase(Ease::InOutSine))
        .Append(ScaleTo(*_pumpTransform, 1.25f, 0.2).SetEase(Ease::InOutSine))
        .LinkTo(Holder())
        .KillWith(token);
    return Pause(0.5, std::move(token));
}

}
