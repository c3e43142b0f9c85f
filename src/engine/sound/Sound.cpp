#include "engine/sound/Sound.hpp"

#include "engine/base/AtEnd.hpp"
#include "engine/base/DebugLog.hpp"
#include "engine/storage/Files.hpp"

#include <vorbis/vorbisfile.h>

#include <cstring>
#include <map>
#include <span>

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

void Sound::Decode() {
    const bool isRead = ReadSamples();
    if (!isRead)
        DebugLog::Error("The sound " + _address + " can't be decoded and stays silent this time");
    _reading = isRead ? Reading::Done : Reading::Failed;
}

bool Sound::ReadSamples() {
    OggVorbis_File file;
    if (ov_fopen(FileOf(_address).c_str(), &file) != 0)
        return false;
    const AtEnd closing([&file] { ov_clear(&file); });
    _channels = ov_info(&file, -1)->channels;
    _samplesASecond = int(ov_info(&file, -1)->rate);
    _samples.resize(std::size_t(ov_pcm_total(&file, -1)) * std::size_t(_channels));
    std::span<char> rest(reinterpret_cast<char*>(_samples.data()), _samples.size() * sizeof(std::int16_t));
    while (!rest.empty()) {
        constexpr int isBigEndian = std::endian::native == std::endian::big;
        int section = 0;
        const long count =
            ov_read(&file, rest.data(), int(rest.size()), isBigEndian, sizeof(std::int16_t), 1, &section);
        if (count <= 0)
            return false;
        rest = rest.subspan(std::size_t(count));
    }
    return true;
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
