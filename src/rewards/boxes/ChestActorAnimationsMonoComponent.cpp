/*
 * Fades a chest's list to a given alpha.
 */
#include "rewards/boxes/ChestActorAnimationsMonoComponent.hpp"

#include "engine/ui/Fades.hpp"

namespace Rewards {

void ChestActorAnimationsMonoComponent::FadeTo(float alpha) {
    // Two running fades would both write the alpha.
    _tween.Kill();
    _tween = engine::FadeTo(*_canvasGroup, alpha, 0.15).LinkTo(*this);
}

}
