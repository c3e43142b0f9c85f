#pragma once

#include "engine/animation/Tween.hpp"
#include "engine/drawing/Image.hpp"

namespace Features::RateUs {

// Lights the stars one after another while they wait, and those that the player has chosen.
class RateUsAnimationMonoComponent final : public engine::Component {
public:
    engine::Task<> PlayStarsAnimationLoop();
    engine::Task<> PlayPumpStarsAnimation(int starsCount);
    void OnDestroyed() override { _cts.Cancel(); }

private:
    engine::Task<> PlayStarsAnimation(engine::CancellationToken token);
    engine::Task<> Pump(engine::CancellationToken token);
    // Ends what runs.
    engine::CancellationToken NewToken();

    std::vector<engine::Ref<engine::Image>> _stars;
    float _appearDuration = 0.3f;
    float _cycleRestartDelay = 0.15f;
    engine::CancellationSource _cts;
    BOOST_DESCRIBE_CLASS(RateUsAnimationMonoComponent, (), (), (),
                         (_stars, _appearDuration, _cycleRestartDelay))
};

}
