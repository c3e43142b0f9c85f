#include "engine/sound/AudioDevice.hpp"

#include "engine/base/DebugLog.hpp"
#include "engine/base/Workers.hpp"
#include "engine/sound/Limiter.hpp"

#include <SDL.h>

#include <algorithm>
#include <atomic>

namespace engine {

namespace {

constexpr int samplesASecond = 44100;
// A sound begins with the next buffer, so a short one keeps it together with its picture.
constexpr int momentsABuffer = 512;
// The files leave room for several at once.
constexpr float loudness = 2;

struct Device {
    std::mutex Mutex;
    std::vector<std::shared_ptr<Voice>> Voices;
    Limiter Limiting;
    std::atomic<bool> IsMuted = false;
    SDL_AudioDeviceID Id = 0; // 0 when it is closed
};
Device& TheDevice() {
    static auto* device = new Device;
    return *device;
}

void Mix(void*, std::uint8_t* stream, int length) {
    const std::span<float> stereo(reinterpret_cast<float*>(stream), std::size_t(length) / sizeof(float));
    std::ranges::fill(stereo, 0.0f);
    Device& device = TheDevice();
    {
        const std::lock_guard lock(device.Mutex);
        for (const auto& voice : device.Voices)
            voice->MixInto(stereo, samplesASecond);
        std::erase_if(device.Voices, [](const auto& voice) { return !voice->IsPlaying(); });
    }
    const float volume = device.IsMuted ? 0 : loudness;
    for (float& sample : stereo)
        sample *= volume;
    device.Limiting.Apply(stereo, samplesASecond);
}

}

bool AudioDevice::Open() {
    if (IsOpen())
        return true;
    SDL_AudioSpec wanted{};
    wanted.freq = samplesASecond;
    wanted.format = AUDIO_F32SYS;
    wanted.channels = 2;
    wanted.samples = momentsABuffer;
    wanted.callback = &Mix;
    if (SDL_InitSubSystem(SDL_INIT_AUDIO) == 0)
        TheDevice().Id = SDL_OpenAudioDevice(nullptr, 0, &wanted, nullptr, 0);
    if (!IsOpen()) {
        DebugLog::Warning(std::string("The game plays without sound: ") + SDL_GetError());
        return false;
    }
    SDL_PauseAudioDevice(TheDevice().Id, 0);
    return true;
}

void AudioDevice::Close() {
    if (!IsOpen())
        return;
    SDL_CloseAudioDevice(std::exchange(TheDevice().Id, 0));
    SDL_QuitSubSystem(SDL_INIT_AUDIO);
}

bool AudioDevice::IsOpen() { return TheDevice().Id != 0; }

void AudioDevice::Mute(bool isMuted) { TheDevice().IsMuted = isMuted; }

void AudioDevice::Prepare(const SoundHandle& sound) {
    if (!IsOpen() || !sound || sound->Duration() <= 0)
        return;
    using enum Sound::Reading;
    if (sound->_reading != NotBegun && sound->_reading != Failed)
        return;
    sound->_reading = Running;
    Workers::Do([sound] { sound->Decode(); });
}

void AudioDevice::Add(std::shared_ptr<Voice> voice) {
    if (!IsOpen())
        return;
    const std::lock_guard lock(TheDevice().Mutex);
    if (std::ranges::find(TheDevice().Voices, voice) == TheDevice().Voices.end())
        TheDevice().Voices.push_back(std::move(voice));
}

}
