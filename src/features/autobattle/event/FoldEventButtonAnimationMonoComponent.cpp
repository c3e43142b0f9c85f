#include "features/autobattle/event/FoldEventButtonAnimationMonoComponent.hpp"

#include "engine/animation/Motions.hpp"

namespace Features::AutoBattle {

using namespace engine;

void FoldEventButtonAnimationMonoComponent::ForcePlay() {
    _soundsService->PlayAudio(_soundsGroupName, _audioClipName, Presentation::SoundType::Sound);
    _pump.Kill(Killing::Complete);
    _pump = PunchScale(*_pumped, Vector3::All(0.16f), 0.3, 4, 0.5f);
}

}
