#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/ui/Pointer.hpp"
#include "features/magicnumber/MagicNumberRewardClaimService.hpp"

namespace Features::MagicNumber {

// The gift at the end of the bar. It jumps while it waits, tells what is in it while a finger is on it, and
// swells when it is won.
class MagicNumberGift final : public engine::Component,
                              public engine::IPointerDownHandler,
                              public engine::IPointerUpHandler {
public:
    void OnStarted() override;
    void OnPointerDown(const engine::PointerEvent&) override { _hint->SetActive(true); }
    void OnPointerUp(const engine::PointerEvent&) override { _hint->SetActive(false); }
    // Ends before the swelling does.
    engine::Task<> PlayIconPump(engine::CancellationToken token);

private:
    engine::Ref<engine::Transform> _pumpTransform;
    engine::Ref<engine::SceneObject> _hint;
    engine::TemplateHandle _rewardView;
    engine::Sequence _idle;
    engine::Inject<MagicNumberRewardClaimService> _rewardClaimService;
    BOOST_DESCRIBE_CLASS(MagicNumberGift, (), (), (), (_pumpTransform, _hint, _rewardView))
};

}
