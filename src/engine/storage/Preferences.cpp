#include "engine/storage/Preferences.hpp"

#include "engine/base/DebugLog.hpp"
#include "engine/reflection/JsonText.hpp"
#include "engine/reflection/Reflection.hpp"
#include "engine/storage/Checksum.hpp"
#include "engine/storage/Files.hpp"

namespace engine {

namespace {

using Values = std::map<std::string, std::string>;

std::filesystem::path File() { return DataFolder() / "preferences.json"; }
// Written after the file itself, so that one of the two is always whole.
std::filesystem::path Copy() { return DataFolder() / "preferences.copy.json"; }

// The last line. For the reader of JSON it is a comment.
constexpr std::string_view sealMark = "\n// ";
std::string SealOf(std::string_view text) { return std::to_string(Checksum(text)); }

// A file from before there were seals is taken as it is.
bool IsWhole(const std::string& text) {
    const auto seal = text.rfind(sealMark);
    return seal == std::string::npos || text.substr(seal + sealMark.size()) == SealOf(text.substr(0, seal));
}

// None when the file is absent or damaged.
std::optional<Values> ReadValues(const std::filesystem::path& file) {
    const auto text = ReadFile(file);
    if (!text || !IsWhole(*text))
        return std::nullopt;
    try {
        return FromJsonText<Values>(*text);
    } catch (const JsonError&) {
        return std::nullopt; // without its message, which quotes the file
    }
}

void Save(const Values& values) {
    std::string text = ToJsonText(values);
    text += std::string(sealMark) + SealOf(text);
    WriteFile(File(), text);
    WriteFile(Copy(), text);
}

Values Load() {
    if (auto values = ReadValues(File()))
        return std::move(*values);
    const auto copy = ReadValues(Copy());
    if (std::filesystem::exists(File())) {
        // It may hold the only key to the player's account.
        const auto aside = PutAside(File());
        DebugLog::Error("The preferences can't be read: " + std::string(copy ? "their copy" : "a new file") +
                        " takes their place, the old one is kept as " + aside.filename().string());
    }
    if (copy)
        Save(*copy);
    return copy.value_or(Values());
}

}

bool Preferences::Has(const std::string& key) { return Load().contains(key); }

std::optional<std::string> Preferences::Get(const std::string& key) {
    const Values values = Load();
    const auto place = values.find(key);
    return place == values.end() ? std::nullopt : std::optional(place->second);
}

void Preferences::Set(const std::string& key, std::string value) {
    Values values = Load();
    values[key] = std::move(value);
    Save(values);
}

void Preferences::Remove(const std::string& key) {
    Values values = Load();
    if (values.erase(key))
        Save(values);
}

void Preferences::RemoveAll() { Save({}); }

}
