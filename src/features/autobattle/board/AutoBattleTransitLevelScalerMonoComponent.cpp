#include "features/autobattle/board/AutoBattleTransitLevelScalerMonoComponent.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/tasks/Together.hpp"

namespace Features::AutoBattle {

using namespace engine;

Task<> AutoBattleTransitLevelScalerMonoComponent::PlayTransitPropsAnimation(double seconds,
                                                                            CancellationToken token) {
    constexpr float degrees = 1.8f;
    constexpr double latestStart = 0.35; // as a share of the time
    const float bottom = _bottomTransitPoint->Position().y, top = _topTransitPoint->Position().y;
    std::vector<Task<>> swings;
    for (const auto& prop : _scaledObjectTransforms) {
        const float height =
            top > bottom ? std::clamp((prop->Position().y - bottom) / (top - bottom), 0.f, 1.f) : 0;
        const double delay = seconds * latestStart * height;
        const float lean = prop->LocalPosition().x < 0 ? -degrees : degrees;
        swings.push_back(PunchRotation(*prop, {0, 0, lean}, seconds - delay, 3, 0.5f)
                             .SetEase(Ease::OutSine)
                             .SetDelay(delay)
                             .Wait(token));
    }
    return WhenAll(std::move(swings));
}

}
