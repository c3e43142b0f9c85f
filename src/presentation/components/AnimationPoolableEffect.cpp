#include "presentation/components/AnimationPoolableEffect.hpp"

namespace Presentation {

using namespace engine;

Task<> AnimationPoolableEffect::ReleaseAfterClip() {
    const int use = ++_uses;
    co_await Seconds(_animation->GetClip()->Length, DestroyToken());
    if (use == _uses)
        Release();
}

}
