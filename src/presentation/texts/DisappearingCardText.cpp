/*
 * Plays a card's text as a rise, a fade and a steady growth, and releases it when the growth ends.
 */
#include "presentation/texts/DisappearingCardText.hpp"

#include "engine/animation/Motions.hpp"
#include "engine/animation/Tween.hpp"

namespace Presentation {

using namespace engine;

void DisappearingCardText::PlayAnimation() {
    const double time = PlainAnimationTime();
    // The fade ends at 0.7 of the time and the growth at 0.8, so the text has faded before Release
    // cuts the rise short.
    PlayRise(time, 0.7 * time);
    ScaledRoot().SetLocalScale(Vector3::All(DefaultScale()));
    Sequence growth;
    growth.Append(GrowToEnd(0.8 * time)).Join(ShakeRotation(ScaledRoot(), 0.5 * time, {0, 0, 5}));
    growth.OnComplete([this] { Release(); });
    PlayShake(growth);
}

}
