#include "engine/storage/Preferences.hpp"

#include "engine/base/DebugLog.hpp"
#include "engine/reflection/JsonText.hpp"
#include "engine/reflection/Reflection.hpp"
#include "engine/storage/Files.hpp"

namespace engine {

namespace {

using Values = std::map<std::string, std::string>;

std::filesystem::path File() { return DataFolder() / "preferences.json"; }

Values Load() {
    const auto text = ReadFile(File());
    if (!text)
        return {};
    try {
        return FromJsonText<Values>(*text);
    } catch (const JsonError&) {
        // Kept beside the new one: it may hold the only key to the player's account.
        std::filesystem::copy_file(File(), DataFolder() / "preferences.broken.json",
                                   std::filesystem::copy_options::overwrite_existing);
        // Without the reader's own message: it quotes the file.
        DebugLog::Error("The preferences can't be read and start anew, the old file is kept");
        return {};
    }
}

void Save(const Values& values) { WriteFile(File(), ToJsonText(values)); }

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
