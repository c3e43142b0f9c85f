#pragma once

#include "engine/sound/AudioSource.hpp"

namespace engine {

// The machine's loudspeaker. Without one, or before it is opened, sources keep their time with the game's
// frames.
class AudioDevice {
public:
    // False, with a log line, when the machine has no sound.
    static bool Open();
    static void Close();
    static bool IsOpen();

private:
    friend class AudioSource;
    friend class Sound;
    static void Add(std::shared_ptr<AudioSource::Voice> voice);
    static void Remove(const std::shared_ptr<AudioSource::Voice>& voice);
    static void Decode(const std::shared_ptr<Sound>& sound);
    static void Mix(void*, std::uint8_t* stream, int length);
};

}
