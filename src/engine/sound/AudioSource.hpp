#pragma once

#include "engine/scene/SceneObject.hpp"
#include "engine/sound/Voice.hpp"

namespace engine {

// A place from which one sound at a time is heard. A muted source plays on silently.
class AudioSource final : public Component {
public:
    // What is cut off ends so quickly that it seems to stop at once, but without a click.
    static constexpr double CutSeconds = 0.005;

    ~AudioSource() override {
        if (_voice)
            _voice->FadeOut(CutSeconds);
    }

    const SoundHandle& GetSound() const { return _sound; }
    // The one before fades out in this time.
    void SetSound(SoundHandle sound, double fadeSeconds = CutSeconds);
    void SetVolume(float volume) { Change(&VoiceSettings::Volume, volume); }
    float Volume() const { return _settings.Volume; }
    void SetPitch(float pitch) { Change(&VoiceSettings::Pitch, pitch); }
    float Pitch() const { return _settings.Pitch; }
    void SetLooping(bool isLooping) { Change(&VoiceSettings::IsLooping, isLooping); }
    void SetMuted(bool isMuted) { Change(&VoiceSettings::IsMuted, isMuted); }
    bool IsMuted() const { return _settings.IsMuted; }

    void Play(double fadeSeconds = 0);
    void Stop(double fadeSeconds = CutSeconds);
    bool IsPlaying() const { return _voice && _voice->IsPlaying(); }
    // Seconds from the sound's beginning.
    double Position() const { return _voice ? _voice->Position() : 0; }
    void SetPosition(double seconds);

    void OnUpdate() override;

private:
    template <class T>
    void Change(T VoiceSettings::* setting, T value) {
        _settings.*setting = value;
        if (_voice)
            _voice->Change(_settings);
    }

    SoundHandle _sound;
    VoiceSettings _settings;
    std::shared_ptr<Voice> _voice; // none without a sound
};

}
