#pragma once

#include "engine/sound/Sound.hpp"

#include <mutex>
#include <span>

namespace engine {

// How a sound is played.
struct VoiceSettings {
    float Volume = 1;
    float Pitch = 1; // 2 is an octave higher, and twice as fast
    bool IsLooping = false;
    bool IsMuted = false;
};

// One playing of a sound. The loudspeaker's thread mixes it while the game changes it.
class Voice {
public:
    Voice(SoundHandle sound, VoiceSettings settings) : _sound(std::move(sound)), _settings(settings) {}

    void Change(VoiceSettings settings);
    // Swells to its full volume in this time.
    void Play(double fadeSeconds);
    // Goes on until the time is over.
    void FadeOut(double seconds);
    bool IsPlaying() const;
    double Position() const;
    void SetPosition(double seconds);

    // Adds what is heard of it to both channels.
    void MixInto(std::span<float> stereo, int samplesASecond);
    // Lets the time pass that nobody listens.
    void Skip(double seconds);

private:
    float SampleAt(double place, int channel) const;
    float NextLevel(double seconds);
    void Advance(double seconds);

    mutable std::mutex _mutex;
    SoundHandle _sound;
    VoiceSettings _settings;
    double _position = 0; // seconds
    double _fadeSeconds = 0;
    float _level = 0; // between silence and the full volume
    bool _isPlaying = false;
    bool _isEnding = false;
};

}
