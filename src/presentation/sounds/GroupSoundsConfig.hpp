#pragma once

#include "engine/config/Config.hpp"
#include "engine/sound/Sound.hpp"
#include "presentation/sounds/AudioClipName.hpp"
#include "presentation/sounds/SoundsGroupName.hpp"

#include <algorithm>
#include <vector>

namespace Presentation {

struct AudioClip {
    AudioClipName Name{};
    engine::SoundHandle Sound;
    float Volume = 1;
    // For what is heard again and again: each time a little higher or lower, louder or softer.
    bool Varies = false;
};
BOOST_DESCRIBE_STRUCT(AudioClip, (), (Name, Sound, Volume, Varies))

// The sounds of one feature, with the volumes at which they go together.
struct GroupSoundsConfig {
    SoundsGroupName Group{};
    std::vector<AudioClip> Clips;

    // None when the group has no such clip.
    const AudioClip* Find(AudioClipName name) const {
        const auto clip = std::ranges::find(Clips, name, &AudioClip::Name);
        return clip == Clips.end() ? nullptr : &*clip;
    }
};
BOOST_DESCRIBE_STRUCT(GroupSoundsConfig, (), (Group, Clips))

// How a feature's own configuration names its sounds.
struct SoundAddressableGroup {
    Presentation::SoundsGroupName SoundsGroupName{};
    engine::Config<GroupSoundsConfig> Config;
};
BOOST_DESCRIBE_STRUCT(SoundAddressableGroup, (), (SoundsGroupName, Config))

// The groups that can be heard from the start; the others come with their features.
struct SoundsConfig {
    static constexpr const char* FileName = "sounds/SoundsConfig";

    std::vector<SoundAddressableGroup> AudioGroupContainers;
};
BOOST_DESCRIBE_STRUCT(SoundsConfig, (), (AudioGroupContainers))

}
