#pragma once

#include "engine/reflection/Reflection.hpp"
#include "engine/tasks/Task.hpp"
#include "presentation/sounds/AudioClipName.hpp"
#include "presentation/sounds/SoundsGroupName.hpp"

namespace Presentation {

enum class SoundType { Music = 0, Sound = 1 };
BOOST_DESCRIBE_ENUM(SoundType, Music, Sound)

// Plays the game's sounds and its one piece of music. A sound that isn't there is logged and silent.
class ISoundsService {
public:
    virtual ~ISoundsService() = default;
    virtual engine::Task<> Initialize() = 0;
    virtual void PlayAudio(SoundsGroupName soundsGroupName, AudioClipName audioClipName,
                           SoundType soundType) = 0;
    // Both end when the player's choice is saved; it is heard at once.
    virtual engine::Task<> MuteSounds(bool isMute) = 0;
    virtual engine::Task<> MuteMusic(bool isMute) = 0;
    virtual bool SoundsIsMute() const = 0;
    virtual bool MusicIsMute() const = 0;
};

}
