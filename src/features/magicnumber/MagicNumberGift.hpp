#pragma once

#include "engine/animation/Tween.hpp"
#include "features/magicnumber/MagicNumberRewardClaimService.hpp"

namespace Features::MagicNumber {

// The gift at the end of the bar. It jumps while it waits, tells a finger what is in it, and swells when it
// is won.
class MagicNumberGift final : public engine::Component {
public:
    void OnStarted() override;
    // Ends before the swelling does.
    engine::Task<> PlayIconPump(engine::CancellationToken token);

private:
    engine::Ref<engine::Transform> _pumpTransform;
    engine::Sequence _idle;
    engine::Inject<MagicNumberRewardClaimService> _rewardClaimService;
    BOOST_DESCRIBE_CLASS(MagicNumberGift, (), (), (), (_pumpTransform))
};

}
