/*
 * Alternates a fresh random pause with the clip in a loop that only the component's destruction
 * ends.
 */
#include "presentation/components/AnimationRandomDelay.hpp"

#include "engine/tasks/FrameLoop.hpp"
#include "foundation/math/RandomExtensions.hpp"

namespace Presentation {

using namespace engine;

Task<> AnimationRandomDelay::PlayForever() {
    for (;;) {
        co_await Seconds(Foundation::RandomExtensions::GetRandom(_minDelay, _maxDelay), DestroyToken());
        _anim->Play();
    }
}

}
