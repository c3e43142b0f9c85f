#include "engine/sound/Sound.hpp"

#include "engine/base/DebugLog.hpp"
#include "engine/storage/Files.hpp"

#include <cstring>
#include <map>

namespace engine {

namespace {

template <class T>
T ReadNumber(std::string_view bytes, std::size_t place) {
    T value{};
    if (place + sizeof value <= bytes.size())
        std::memcpy(&value, bytes.data() + place, sizeof value);
    return value;
}

// The last page of an Ogg file tells how many samples came before its end, the first one how many make a
// second.
double OggDuration(std::string_view file) {
    const auto header = file.find("\x01vorbis");
    const auto lastPage = file.rfind("OggS");
    if (header == std::string_view::npos || lastPage == std::string_view::npos)
        return 0;
    const auto samplesASecond = ReadNumber<std::uint32_t>(file, header + 12);
    return samplesASecond ? double(ReadNumber<std::uint64_t>(file, lastPage + 6)) / samplesASecond : 0;
}

}

std::filesystem::path Sound::FileOf(std::string_view address) {
    return ContentFile("sounds", address, ".ogg");
}

Sound::Sound(std::string address) : _address(std::move(address)) {
    if (const auto file = ReadFile(FileOf(_address)))
        _duration = OggDuration(*file);
    if (_duration <= 0)
        DebugLog::Error("There is no sound " + _address + "; it stays silent");
}

bool TextForm<SoundHandle>::FromText(SoundHandle& sound, std::string_view address) {
    static std::map<std::string, std::weak_ptr<Sound>, std::less<>> loaded;
    if (address.empty()) {
        sound = nullptr;
        return true;
    }
    auto& known = loaded[std::string(address)];
    sound = known.lock();
    if (!sound)
        known = sound = std::make_shared<Sound>(std::string(address));
    return true;
}

bool TextForm<SoundHandle>::Exists(std::string_view address) {
    return std::filesystem::exists(Sound::FileOf(address));
}

}
