#pragma once

#include "engine/animation/Tween.hpp"

namespace Features::BlackJack {

// The hand's value beats over everything else when it is 21.
struct BlackJackTwentyOneStateAnimations {
    static engine::Task<> RewardTextPumpAnimation(engine::Transform& textRoot,
                                                  engine::CancellationToken token);
};

}
