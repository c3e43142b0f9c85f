#include "engine/sound/AudioDevice.hpp"

#include "engine/base/DebugLog.hpp"
#include "engine/scene/World.hpp"

#include <SDL_mixer.h>

#include <algorithm>
#include <cmath>
#include <condition_variable>
#include <deque>
#include <mutex>
#include <thread>

namespace engine {

struct AudioSource::Voice {
    std::mutex Mutex; // the loudspeaker's thread reads it while the game changes it
    SoundHandle Playing;
    double Position = 0; // seconds
    float Volume = 1;
    bool IsLooping = false;
    bool IsMuted = false;
    bool IsPlaying = false;

    void Advance(double seconds) {
        Position += seconds;
        const double end = Playing ? Playing->Duration() : 0;
        if (Position < end)
            return;
        if (IsLooping && end > 0)
            Position = std::fmod(Position, end);
        else
            IsPlaying = false;
    }
};

namespace {

constexpr int samplesASecond = 44100;

// Decodes one sound after the other on a thread of its own.
class Decoder {
public:
    explicit Decoder(std::function<void(Sound&)> decode)
        : _decode(std::move(decode)),
          _thread([this] { Run(); }) {}
    ~Decoder() {
        {
            const std::lock_guard lock(_mutex);
            _isEnding = true;
        }
        _changed.notify_one();
        _thread.join();
    }
    void Add(std::shared_ptr<Sound> sound) {
        {
            const std::lock_guard lock(_mutex);
            _waiting.push_back(std::move(sound));
        }
        _changed.notify_one();
    }

private:
    void Run() {
        std::unique_lock lock(_mutex);
        for (;;) {
            _changed.wait(lock, [this] { return _isEnding || !_waiting.empty(); });
            if (_isEnding)
                return;
            const auto sound = std::move(_waiting.front());
            _waiting.pop_front();
            lock.unlock();
            _decode(*sound);
            lock.lock();
        }
    }

    std::function<void(Sound&)> _decode;
    std::mutex _mutex;
    std::condition_variable _changed;
    std::deque<std::shared_ptr<Sound>> _waiting;
    bool _isEnding = false;
    std::thread _thread;
};

struct Device {
    std::mutex Mutex;
    std::vector<std::shared_ptr<AudioSource::Voice>> Voices;
    std::unique_ptr<Decoder> Decoding;
    bool IsOpen = false;
};
Device& TheDevice() {
    static auto* device = new Device;
    return *device;
}

}

bool AudioDevice::Open() {
    Device& device = TheDevice();
    if (device.IsOpen)
        return true;
    if (Mix_OpenAudio(samplesASecond, AUDIO_S16SYS, 2, 1024) != 0) {
        DebugLog::Warning(std::string("The game plays without sound: ") + Mix_GetError());
        return false;
    }
    device.Decoding = std::make_unique<Decoder>([](Sound& sound) {
        if (sound._isDecoded)
            return; // several sources asked for it
        if (Mix_Chunk* chunk = Mix_LoadWAV(Sound::FileOf(sound._address).c_str())) {
            const auto* samples = reinterpret_cast<const std::int16_t*>(chunk->abuf);
            sound._samples.assign(samples, samples + chunk->alen / sizeof(std::int16_t));
            Mix_FreeChunk(chunk);
        } else
            DebugLog::Error("The sound " + sound._address +
                            " can't be decoded and stays silent: " + Mix_GetError());
        sound._isDecoded = true; // also without samples, or whoever waits for its end would wait for ever
    });
    device.IsOpen = true;
    Mix_HookMusic(&AudioDevice::Mix, nullptr);
    return true;
}

void AudioDevice::Close() {
    Device& device = TheDevice();
    if (!std::exchange(device.IsOpen, false))
        return;
    device.Decoding = nullptr;
    Mix_HookMusic(nullptr, nullptr);
    Mix_CloseAudio();
}

bool AudioDevice::IsOpen() { return TheDevice().IsOpen; }

void AudioDevice::Add(std::shared_ptr<AudioSource::Voice> voice) {
    const std::lock_guard lock(TheDevice().Mutex);
    if (std::ranges::find(TheDevice().Voices, voice) == TheDevice().Voices.end())
        TheDevice().Voices.push_back(std::move(voice));
}

void AudioDevice::Remove(const std::shared_ptr<AudioSource::Voice>& voice) {
    const std::lock_guard lock(TheDevice().Mutex);
    std::erase(TheDevice().Voices, voice);
}

void AudioDevice::Decode(const std::shared_ptr<Sound>& sound) {
    if (TheDevice().Decoding && !sound->_isDecoded)
        TheDevice().Decoding->Add(sound);
}

void AudioDevice::Mix(void*, std::uint8_t* stream, int length) {
    auto* out = reinterpret_cast<std::int16_t*>(stream);
    const std::size_t count = std::size_t(length) / sizeof(std::int16_t);
    std::vector<float> sum(count);
    {
        const std::lock_guard lock(TheDevice().Mutex);
        for (const auto& voice : TheDevice().Voices) {
            const std::lock_guard voiceLock(voice->Mutex);
            if (!voice->IsPlaying || !voice->Playing || !voice->Playing->_isDecoded)
                continue;
            const auto& samples = voice->Playing->_samples;
            std::size_t place = std::size_t(voice->Position * samplesASecond) * 2;
            for (std::size_t index = 0; index < count && !samples.empty() && !voice->IsMuted;
                 ++index, ++place) {
                if (place >= samples.size()) {
                    if (!voice->IsLooping)
                        break;
                    place = 0;
                }
                sum[index] += float(samples[place]) * voice->Volume;
            }
            voice->Advance(double(count) / 2 / samplesASecond);
        }
    }
    for (std::size_t index = 0; index < count; ++index)
        out[index] = std::int16_t(std::clamp(sum[index], -32768.0f, 32767.0f));
}

AudioSource::AudioSource() : _voice(std::make_shared<Voice>()) {}

AudioSource::~AudioSource() { AudioDevice::Remove(_voice); }

void AudioSource::SetSound(SoundHandle sound) {
    const std::lock_guard lock(_voice->Mutex);
    _sound = sound;
    _voice->Playing = std::move(sound);
    _voice->Position = 0;
    _voice->IsPlaying = false;
}

void AudioSource::SetVolume(float volume) {
    const std::lock_guard lock(_voice->Mutex);
    _voice->Volume = volume;
}

void AudioSource::SetLooping(bool isLooping) {
    const std::lock_guard lock(_voice->Mutex);
    _voice->IsLooping = isLooping;
}

void AudioSource::SetMuted(bool isMuted) {
    const std::lock_guard lock(_voice->Mutex);
    _voice->IsMuted = isMuted;
}

bool AudioSource::IsMuted() const {
    const std::lock_guard lock(_voice->Mutex);
    return _voice->IsMuted;
}

void AudioSource::Play() {
    if (!_sound)
        return;
    AudioDevice::Decode(_sound);
    {
        const std::lock_guard lock(_voice->Mutex);
        _voice->IsPlaying = _sound->Duration() > 0;
        if (_voice->Position >= _sound->Duration())
            _voice->Position = 0;
    }
    AudioDevice::Add(_voice);
}

void AudioSource::Stop() {
    {
        const std::lock_guard lock(_voice->Mutex);
        _voice->IsPlaying = false;
        _voice->Position = 0;
    }
    AudioDevice::Remove(_voice);
}

bool AudioSource::IsPlaying() const {
    const std::lock_guard lock(_voice->Mutex);
    return _voice->IsPlaying;
}

double AudioSource::Position() const {
    const std::lock_guard lock(_voice->Mutex);
    return _voice->Position;
}

void AudioSource::SetPosition(double seconds) {
    const std::lock_guard lock(_voice->Mutex);
    _voice->Position = seconds;
}

void AudioSource::OnUpdate() {
    if (AudioDevice::IsOpen())
        return;
    const std::lock_guard lock(_voice->Mutex);
    if (_voice->IsPlaying)
        _voice->Advance(Holder().GetWorld().Loop().UnscaledDeltaTime());
}

}
