#pragma once

#include "engine/scene/SceneObject.hpp"
#include "engine/sound/Sound.hpp"

namespace engine {

// A place from which one sound at a time is heard. A muted source plays on silently.
class AudioSource final : public Component {
public:
    struct Voice;

    AudioSource();
    ~AudioSource() override;

    const SoundHandle& GetSound() const { return _sound; }
    void SetSound(SoundHandle sound);
    void SetVolume(float volume);
    void SetLooping(bool isLooping);
    void SetMuted(bool isMuted);
    bool IsMuted() const;

    void Play();
    void Stop();
    bool IsPlaying() const;
    // Seconds from the sound's beginning.
    double Position() const;
    void SetPosition(double seconds);

    void OnDestroyed() override { Stop(); }
    void OnUpdate() override;

private:
    std::shared_ptr<Voice> _voice;
    SoundHandle _sound;
};

}
