#pragma once

#include "presentation/sounds/ISoundsStorage.hpp"

#include <map>

namespace Presentation {

class SoundsStorage final : public engine::Object, public ISoundsStorage {
public:
    engine::Task<> InitializeAndWarmup(engine::CancellationToken token) override;
    engine::SoundHandle Get(SoundsGroupName soundsGroupName, AudioClipName audioClipName) override;
    float GetAudioVolume(SoundsGroupName soundsGroupName, AudioClipName audioClipName) override;
    void Remove(SoundsGroupName soundsGroupName) override { _musicClips.erase(soundsGroupName); }
    void Add(const SoundAddressableGroup& group) override;

private:
    const AudioClip* Find(SoundsGroupName soundsGroupName, AudioClipName audioClipName) const;

    engine::Config<SoundsConfig> _config;
    std::map<SoundsGroupName, engine::Config<GroupSoundsConfig>> _musicClips;
};

}
