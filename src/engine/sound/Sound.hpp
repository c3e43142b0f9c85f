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
    std::string _address;
    double _duration = 0;
    std::atomic<bool> _isDecoded = false;
    std::vector<std::int16_t> _samples; // two channels, one after the other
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
