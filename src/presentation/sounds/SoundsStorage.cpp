#include "presentation/sounds/SoundsStorage.hpp"

#include "logging/Log.hpp"

namespace Presentation {

using namespace engine;

Task<> SoundsStorage::InitializeAndWarmup(CancellationToken token) {
    token.ThrowIfCancelled();
    for (const SoundAddressableGroup& group : _config->AudioGroupContainers)
        Add(group);
    co_return;
}

void SoundsStorage::Add(const SoundAddressableGroup& group) {
    *group.Config; // read now, not when the first sound is to be heard
    _musicClips[group.SoundsGroupName] = group.Config;
}

const AudioClip* SoundsStorage::Find(SoundsGroupName soundsGroupName, AudioClipName audioClipName) const {
    const auto group = _musicClips.find(soundsGroupName);
    return group == _musicClips.end() ? nullptr : group->second->Find(audioClipName);
}

SoundHandle SoundsStorage::Get(SoundsGroupName soundsGroupName, AudioClipName audioClipName) {
    if (const AudioClip* clip = Find(soundsGroupName, audioClipName))
        return clip->Sound;
    Log::Audio::Error("Cant found {0} with {1}", NameOf(soundsGroupName), NameOf(audioClipName));
    return nullptr;
}

float SoundsStorage::GetAudioVolume(SoundsGroupName soundsGroupName, AudioClipName audioClipName) {
    if (const AudioClip* clip = Find(soundsGroupName, audioClipName))
        return clip->Volume;
    Log::Audio::Warn("Cant found volume with {0}", NameOf(audioClipName));
    return 1;
}

}
