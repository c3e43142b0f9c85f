#pragma once

#include "engine/sound/Voice.hpp"

namespace engine {

// The machine's loudspeaker. Without one, sources keep their time with the game's frames.
class AudioDevice {
public:
    // False, with a log line, when the machine has no sound.
    static bool Open();
    static void Close();
    static bool IsOpen();
    // Everything plays on, but nobody hears it.
    static void Mute(bool isMuted);

    // Decodes it in the background, so that it is heard at once when it is played.
    static void Prepare(const SoundHandle& sound);
    // Heard until it ends.
    static void Add(std::shared_ptr<Voice> voice);
};

}
