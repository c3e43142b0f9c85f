/*
 * Plays the badge's sound, lets it jump to where the target stands at that moment, and hides it
 * once the jump is over.
 */
#include "ui/hud/MultiplierFromDeckLevelAnimationMonoComponent.hpp"

#include "engine/animation/Motions.hpp"

namespace Ui {

using namespace engine;

Task<> MultiplierFromDeckLevelAnimationMonoComponent::Jump() {
    _soundsService->PlayAudio(_soundsGroupName, _audioClipName, Presentation::SoundType::Sound);
    co_await JumpTo(*_root, _target->Position(), 200, 1, 0.45)
        .SetEase(Ease::InQuad)
        .SetId("MultiplierFromDeckLevelAnimationMonoComponent")
        .LinkTo(Holder());
    _root->Holder().SetActive(false);
}

}
