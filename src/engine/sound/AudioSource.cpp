#include "engine/sound/AudioSource.hpp"

#include "engine/scene/World.hpp"
#include "engine/sound/AudioDevice.hpp"

namespace engine {

void AudioSource::SetSound(SoundHandle sound, double fadeSeconds) {
    _sound = std::move(sound);
    Stop(fadeSeconds);
}

void AudioSource::Play(double fadeSeconds) {
    if (!_voice)
        return;
    AudioDevice::Prepare(_sound);
    _voice->Play(fadeSeconds);
    AudioDevice::Add(_voice);
}

void AudioSource::Stop(double fadeSeconds) {
    if (_voice)
        _voice->FadeOut(fadeSeconds);
    _voice = _sound ? std::make_shared<Voice>(_sound, _settings) : nullptr;
}

void AudioSource::SetPosition(double seconds) {
    if (_voice)
        _voice->SetPosition(seconds);
}

void AudioSource::OnUpdate() {
    if (_voice && !AudioDevice::IsOpen())
        _voice->Skip(Holder().GetWorld().Loop().UnscaledDeltaTime());
}

}
