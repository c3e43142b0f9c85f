/*
 * Pops a money text up and later sends it to a target, both in one sequence kept in _pop.
 */
#include "presentation/texts/DisappearingMoneyTextWithMoving.hpp"

#include "engine/animation/Ease.hpp"
#include "engine/animation/Motions.hpp"
#include "engine/scene/Transform.hpp"

namespace Presentation {

using namespace engine;

void DisappearingMoneyTextWithMoving::PlayAnimation() {
    const double time = PlainAnimationTime();
    PlayRise(time, time);
    // No Release is set here: the text goes back to its pool only through MoveToTarget.
    _pop = StandardPop(time);
    PlayShake(_pop);
}

void DisappearingMoneyTextWithMoving::MoveToTarget(const RectTransform& target) {
    // Appended to the pop, so the flight starts when that has ended.
    _pop.Append(MoveAnchoredTo(GetRect(), target.AnchoredPosition(), 0.2).SetEase(Ease::Linear))
        .OnComplete([this] { Release(); });
}

}
