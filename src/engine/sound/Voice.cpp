#include "engine/sound/Voice.hpp"

#include <algorithm>
#include <cmath>

namespace engine {

namespace {

constexpr double muteSeconds = 0.005; // a sudden silence would click

}

void Voice::Change(VoiceSettings settings) {
    const std::lock_guard lock(_mutex);
    if (settings.IsMuted != _settings.IsMuted)
        _fadeSeconds = muteSeconds;
    _settings = settings;
}

void Voice::Play(double fadeSeconds) {
    const std::lock_guard lock(_mutex);
    _isPlaying = _sound->Duration() > 0;
    if (_position >= _sound->Duration())
        _position = 0;
    _fadeSeconds = fadeSeconds;
    _level = fadeSeconds > 0 || _settings.IsMuted ? 0 : 1;
}

void Voice::FadeOut(double seconds) {
    const std::lock_guard lock(_mutex);
    _isEnding = true;
    _fadeSeconds = seconds;
}

bool Voice::IsPlaying() const {
    const std::lock_guard lock(_mutex);
    return _isPlaying;
}

double Voice::Position() const {
    const std::lock_guard lock(_mutex);
    return _position;
}

void Voice::SetPosition(double seconds) {
    const std::lock_guard lock(_mutex);
    _position = seconds;
}

void Voice::Skip(double seconds) {
    const std::lock_guard lock(_mutex);
    if (_isPlaying)
        Advance(seconds);
}

void Voice::MixInto(std::span<float> stereo, int samplesASecond) {
    const std::lock_guard lock(_mutex);
    const double passing = 1.0 / samplesASecond;
    if (_isPlaying && _sound->_reading == Sound::Reading::Failed)
        Advance(passing * double(stereo.size() / 2)); // or whoever waits for its end would wait for ever
    if (!_isPlaying || _sound->_reading != Sound::Reading::Done)
        return;
    for (std::size_t index = 0; index + 1 < stereo.size() && _isPlaying; index += 2) {
        const float level = NextLevel(passing) * _settings.Volume;
        const double place = _position * _sound->_samplesASecond;
        stereo[index] += SampleAt(place, 0) * level;
        stereo[index + 1] += SampleAt(place, _sound->_channels - 1) * level;
        Advance(passing);
    }
}

// Between two samples lies what is on the way from one to the other.
float Voice::SampleAt(double place, int channel) const {
    const auto& samples = _sound->_samples;
    const std::size_t channels = std::size_t(_sound->_channels), before = std::size_t(place);
    const auto sample = [&](std::size_t moment) {
        std::size_t index = moment * channels + std::size_t(channel);
        if (index >= samples.size() && _settings.IsLooping)
            index = std::size_t(channel);
        return index < samples.size() ? float(samples[index]) / 32768 : 0;
    };
    return std::lerp(sample(before), sample(before + 1), float(place - double(before)));
}

float Voice::NextLevel(double seconds) {
    const float wanted = _isEnding || _settings.IsMuted ? 0 : 1;
    const float step = _fadeSeconds > 0 ? float(seconds / _fadeSeconds) : 1;
    _level = std::clamp(wanted, _level - step, _level + step);
    if (_isEnding && _level == 0)
        _isPlaying = false;
    return _level;
}

void Voice::Advance(double seconds) {
    _position += seconds * _settings.Pitch;
    const double end = _sound->Duration();
    if (_position < end)
        return;
    if (_settings.IsLooping && end > 0)
        _position = std::fmod(_position, end);
    else
        _isPlaying = false;
}

}
