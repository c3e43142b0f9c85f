#pragma once

#include "engine/animation/Motions.hpp"

namespace Features::Offers {

// Lets what was just bought swell once.
class OfferPackAnimationMonoComponent final : public engine::Component {
public:
    engine::Task<> PlayPumpAnimation() const {
        engine::Sequence pump;
        pump.Append(engine::ScaleTo(*_rewardRoot, engine::Vector3(1.1f, 1.12f, 1), 0.35)
                        .SetEase(engine::Ease::OutSine))
            .Append(engine::ScaleTo(*_rewardRoot, 1, 0.3).SetEase(engine::Ease::InOutSine))
            .LinkTo(Holder());
        return pump.Wait();
    }

private:
    engine::Ref<engine::Transform> _rewardRoot;
    BOOST_DESCRIBE_CLASS(OfferPackAnimationMonoComponent, (), (), (), (_rewardRoot))
};

}
