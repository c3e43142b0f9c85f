#include "presentation/texts/DisappearingWhiteInfoText.hpp"

#include "engine/animation/Ease.hpp"
#include "engine/animation/Motions.hpp"
#include "engine/animation/Tween.hpp"

namespace Presentation {

using namespace engine;

void DisappearingWhiteInfoText::PlayAnimation() {
    ScaledRoot().SetLocalScale(Vector3::All(DefaultScale()));
    const double time = AnimationTime() * 1.8;
    PlayRiseToPlace(*_moveRectTransform, time, Fade(0.3 * time).SetEase(Ease::InOutSine));
    Sequence swing;
    swing.Append(PunchScale(*_shakeTextRoot, {0.2f, 0.2f, 0}, 0.8 * time, 7, 1))
        .Join(PunchRotation(*_shakeTextRoot, {0, 0, -1}, 0.9 * time, 4, 1));
    PlayShake(swing);
}

}
