#pragma once

#include "engine/reflection/Reflection.hpp"

#include <atomic>
#include <filesystem>
#include <memory>

namespace engine {

// A sound or a piece of music, from a file below content/sounds. It is decoded in the background, so that
// starting a long piece never holds a frame up; it is heard as soon as that is done.
class Sound {
public:
    explicit Sound(std::string address);

    const std::string& Address() const { return _address; }
    double Duration() const { return _duration; }

    static std::filesystem::path FileOf(std::string_view address);

private:
    friend class AudioDevice;
    friend class Voice;
    enum class Reading { NotBegun, Running, Done, Failed };

    void Decode();
    bool ReadSamples();

    std::string _address;
    double _duration = 0;
    std::atomic<Reading> _reading = Reading::NotBegun; // what follows is there when it is done
    int _channels = 1;
    int _samplesASecond = 0;
    std::vector<std::int16_t> _samples; // those of a moment side by side
};

// Configurations name a sound by its address. A missing file gives silence and one log line.
using SoundHandle = std::shared_ptr<Sound>;

template <>
struct TextForm<SoundHandle> {
    static std::string ToText(const SoundHandle& sound) { return sound ? sound->Address() : ""; }
    static bool FromText(SoundHandle& sound, std::string_view address);
    static bool Exists(std::string_view address);
};

}
