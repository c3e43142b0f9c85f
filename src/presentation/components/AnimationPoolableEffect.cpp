/*
 * Returns a pooled effect after its clip's length, unless it has been taken again since: a wait
 * begun as use 1 does nothing once the count is 2.
 */
#include "presentation/components/AnimationPoolableEffect.hpp"

#include "engine/tasks/Pace.hpp"

namespace Presentation {

using namespace engine;

Task<> AnimationPoolableEffect::ReleaseAfterClip() {
    const int use = ++_uses;
    co_await NextFrame(DestroyToken()); // whoever takes it plays it first
    co_await Pause(_animation->GetClip()->Length, DestroyToken());
    if (use == _uses)
        Release();
}

}
