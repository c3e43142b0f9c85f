#include "features/offers/chains/OfferStepView.hpp"

#include "engine/animation/Motions.hpp"

namespace Features::Offers {

using namespace engine;

void OfferStepView::EnableActive() {
    _outlineShine->SetActive(true);
    Tweens::KillOf(_pumpView->GetTransform());
    ScaleTo(_pumpView->GetTransform(), _idlePump, 0.83)
        .SetEase(Ease::InOutSine)
        .SetLoops(-1, Loop::Yoyo)
        .SetId("OfferSnake_PlayIdlePumpAnimation")
        .LinkTo(Holder());
}

Task<> OfferStepView::PlayReadyToClaimPump() {
    Tweens::KillOf(_pumpView->GetTransform());
    if (_starsParticle)
        _starsParticle->Play();
    Transform& view = _pumpView->GetTransform();
    Transform& rewards = _rewardsRoot->GetTransform();
    Sequence pump;
    pump.Append(ScaleTo(view, 1.05f, 0.15).SetEase(Ease::InOutSine))
        .Join(ScaleTo(rewards, 1.2f, 0.2).SetEase(Ease::OutSine))
        .Append(ScaleTo(rewards, 1, 0.15).SetEase(Ease::InQuad))
        .Join(ScaleTo(view, 1, 0.15).SetEase(Ease::InOutSine))
        .SetId("OfferSnake_PlayReadyToClaimPump")
        .LinkTo(Holder());
    return pump.Wait();
}

Task<> OfferStepView::Show() {
    return ScaleTo(GetTransform(), 1, 0.2)
        .SetFrom(Vector3::All(0))
        .SetId("Downscale")
        .LinkTo(Holder())
        .Wait();
}

Task<> OfferStepView::Hide() {
    co_await ScaleTo(GetTransform(), 0, 0.2).SetId("Downscale").LinkTo(Holder()).Wait();
    Holder().SetActive(false);
}

}
