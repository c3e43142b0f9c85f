/*
 * Keeps the groups of sounds by name and answers questions about their clips. InitializeAndWarmup
 * adds the configured groups through the same Add that features use, and Get, GetAudioVolume and
 * Varies look clips up through Find.
 */
#include "presentation/sounds/SoundsStorage.hpp"

#include "engine/sound/AudioDevice.hpp"
#include "logging/Log.hpp"

namespace Presentation {

using namespace engine;

namespace {

// A piece of music is decoded only when it is played: it takes 6 MB.
constexpr double longestEffect = 5;

}

// Cancellation counts only before the first group; from there on it runs through without waiting.
Task<> SoundsStorage::InitializeAndWarmup(CancellationToken token) {
    token.ThrowIfCancelled();
    for (const SoundAddressableGroup& group : _config->AudioGroupContainers)
        _ownGroups += Add(group);
    co_return;
}

Subscription SoundsStorage::Add(const SoundAddressableGroup& group) {
    for (const AudioClip& clip : group.Config->Clips) // now, not when the first one is to be heard
        if (clip.Sound && clip.Sound->Duration() < longestEffect)
            AudioDevice::Prepare(clip.Sound);
    // A group that comes again under the same name takes the place of the earlier one.
    _musicClips.Remove(group.SoundsGroupName);
    return _musicClips.Add(group.SoundsGroupName, group.Config);
}

const AudioClip* SoundsStorage::Find(SoundsGroupName soundsGroupName, AudioClipName audioClipName) const {
    const Config<GroupSoundsConfig>* group = _musicClips.Find(soundsGroupName);
    // The result points into the group's configuration, so it is used at once and not kept.
    return group ? (*group)->Find(audioClipName) : nullptr;
}

SoundHandle SoundsStorage::Get(SoundsGroupName soundsGroupName, AudioClipName audioClipName) {
    // A clip that is listed without a sound gives an empty handle and no log line.
    if (const AudioClip* clip = Find(soundsGroupName, audioClipName))
        return clip->Sound;
    if (!_ownGroups.IsEmpty()) // until they have come, a start without the server is silent
        Log::Audio::Error("Cant found {0} with {1}", NameOf(soundsGroupName), NameOf(audioClipName));
    return nullptr;
}

float SoundsStorage::GetAudioVolume(SoundsGroupName soundsGroupName, AudioClipName audioClipName) {
    if (const AudioClip* clip = Find(soundsGroupName, audioClipName))
        return clip->Volume;
    Log::Audio::Warn("Cant found volume with {0}", NameOf(audioClipName));
    // A missing clip counts as full volume, the same as a clip's default.
    return 1;
}

bool SoundsStorage::Varies(SoundsGroupName soundsGroupName, AudioClipName audioClipName) {
    const AudioClip* clip = Find(soundsGroupName, audioClipName);
    return clip && clip->Varies;
}

}
