#include "presentation/sounds/SoundsStorage.hpp"

#include "logging/Log.hpp"

namespace Presentation {

using namespace engine;

Task<> SoundsStorage::InitializeAndWarmup(CancellationToken token) {
    token.ThrowIfCancelled();
    for (const SoundAddressableGroup& group : _config->AudioGroupContainers)
        _ownGroups += Add(group);
    co_return;
}

Subscription SoundsStorage::Add(const SoundAddressableGroup& group) {
    *group.Config; // read now, not when the first sound is to be heard
    _musicClips.Remove(group.SoundsGroupName);
    return _musicClips.Add(group.SoundsGroupName, group.Config);
}

const AudioClip* SoundsStorage::Find(SoundsGroupName soundsGroupName, AudioClipName audioClipName) const {
    const Config<GroupSoundsConfig>* group = _musicClips.Find(soundsGroupName);
    return group ? (*group)->Find(audioClipName) : nullptr;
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
