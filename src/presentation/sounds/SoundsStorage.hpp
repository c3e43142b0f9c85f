/*
 * Declares the registry of sound groups behind ISoundsStorage.
 */
#pragma once

#include "engine/base/Registry.hpp"
#include "presentation/sounds/ISoundsStorage.hpp"

namespace Presentation {

class SoundsStorage final : public engine::Object, public ISoundsStorage {
public:
    engine::Task<> InitializeAndWarmup(engine::CancellationToken token) override;
    engine::SoundHandle Get(SoundsGroupName soundsGroupName, AudioClipName audioClipName) override;
    float GetAudioVolume(SoundsGroupName soundsGroupName, AudioClipName audioClipName) override;
    bool Varies(SoundsGroupName soundsGroupName, AudioClipName audioClipName) override;
    engine::Subscription Add(const SoundAddressableGroup& group) override;

private:
    const AudioClip* Find(SoundsGroupName soundsGroupName, AudioClipName audioClipName) const;

    engine::Config<SoundsConfig> _config;
    // Holds the configurations by group name; a group missing here is answered with no sound,
    // volume 1 and no variation.
    engine::Registry<SoundsGroupName, engine::Config<GroupSoundsConfig>> _musicClips;
    // Empty until the configured groups are added, which also tells Get whether a missing clip is
    // worth an error.
    engine::Subscriptions _ownGroups;
};

}
