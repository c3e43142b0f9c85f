/*
 * Makes a text beat several times in front of its surroundings, then sets it back to normal size.
 */
#include "features/blackjack/views/results/BlackJackTwentyOneStateAnimations.hpp"

#include "engine/animation/Motions.hpp"

namespace Features::BlackJack {

using namespace engine;

Task<> BlackJackTwentyOneStateAnimations::RewardTextPumpAnimation(Transform& textRoot,
                                                                  CancellationToken token) {
    // Running tweens jump to their end first, so they neither fight this one nor leave a half-way
    // position to be read below.
    Tweens::KillOf(textRoot, Killing::Complete);
    const auto moveToDepth = [&textRoot](float z) {
        return MoveTo(textRoot, {textRoot.Position().x, textRoot.Position().y, z}, 0.01);
    };
    Sequence pump;
    pump.Append(moveToDepth(-5)).Join(ScaleTo(textRoot, 1.5f, 0.18).SetEase(Ease::InOutSine));
    // With the first swell that makes six beats of 0.18, about 1.1 in all with the short steps at
    // the end.
    for (const float scale : {1.25f, 1.5f, 1.25f, 1.6f, 1.25f})
        pump.Append(ScaleTo(textRoot, scale, 0.18).SetEase(Ease::InOutSine));
    pump.Append(moveToDepth(-1)).Append(ScaleTo(textRoot, 1, 0.01));
    pump.SetId("BlackJackTwentyOneStateAnimations").LinkTo(textRoot.Holder());
    return pump.Wait(token);
}

}
