/*
 * Fills configuration records from JSON files and caches them by address and type. Load makes a
 * record with its own defaults, has Check read the file over them, and logs what Check found.
 * Separately, Add gathers the records that CheckAll goes through.
 */
#include "engine/config/Config.hpp"

#include "engine/base/DebugLog.hpp"
#include "engine/reflection/Json.hpp"
#include "engine/reflection/JsonLines.hpp"
#include "engine/storage/Files.hpp"

#include <map>
#include <mutex>

namespace engine {

namespace {

using Key = std::pair<std::string, TypeKey>;

// Other threads read configurations too: the log does, at the first line of a category.
std::recursive_mutex loadedMutex;

std::map<Key, std::shared_ptr<const void>>& Loaded() {
    static auto* loaded = new std::map<Key, std::shared_ptr<const void>>;
    return *loaded;
}

struct KnownFile {
    const Type& OfType;
    ConfigFile::Make Make;
};
std::map<std::string, KnownFile>& Known() {
    // Made at the first call, so static initializers in other sources can add records in whatever
    // order they run; never deleted, so it also outlasts other statics.
    static auto* known = new std::map<std::string, KnownFile>;
    return *known;
}

}

std::vector<std::string> ConfigFile::Check(const std::string& address, const Type& type, void* value) {
    const std::string name = "config/" + address + ".json";
    const auto text = ReadFile(ContentFile("config", address, ".json"));
    if (!text)
        return {"there is no " + name};
    std::vector<std::string> problems;
    // Unknown members and missing assets are only noted, and the record is still filled. A text
    // that can't be parsed leaves the value as it came.
    try {
        const Json json = ParseJson(*text);
        const auto add = [&](const char* what, const std::vector<JsonMistake>& mistakes) {
            for (const JsonMistake& mistake : mistakes)
                problems.push_back(name + ":" + std::to_string(LineOf(*text, mistake.Place)) +
                                   ": there is no " + what + " " + mistake.Name);
        };
        add("member", UnknownMembers(json, type));
        add("asset", MissingAssets(json, type));
        ReadJson(json, value, type);
    } catch (const JsonError& error) {
        problems.push_back(name + ": " + error.what());
    }
    return problems;
}

bool ConfigFile::Add(const char* address, const Type& type, Make make) {
    return Known().try_emplace(address, type, make).second;
}

std::map<std::string, std::vector<std::string>> ConfigFile::CheckAll() {
    std::map<std::string, std::vector<std::string>> mistakes;
    // The temporary pointer from Make lives until the whole statement ends, so the record outlasts
    // its Check.
    for (const auto& [address, file] : Known())
        mistakes[address] = Check(address, file.OfType, file.Make().get());
    return mistakes;
}

std::shared_ptr<const void> ConfigFile::Load(const std::string& address, const Type& type, Make make) {
    // Logging a problem calls listeners on this thread, and one that reads a configuration comes
    // back here: the mutex has to be recursive.
    const std::lock_guard lock(loadedMutex);
    auto& loaded = Loaded()[{address, type.Key}];
    if (!loaded) {
        const auto value = make();
        for (const std::string& problem : Check(address, type, value.get()))
            DebugLog::Error(problem);
        // Stored even after mistakes, so they are logged once and not at each use.
        loaded = value;
    }
    return loaded;
}

// Reaches only a Config that hasn't read its value yet; one that has keeps its own pointer. The
// same goes for Clear.
void ConfigFile::Replace(const std::string& address, const Type& type, std::shared_ptr<const void> value) {
    const std::lock_guard lock(loadedMutex);
    Loaded()[{address, type.Key}] = std::move(value);
}

void ConfigFile::Clear() {
    const std::lock_guard lock(loadedMutex);
    Loaded().clear();
}

}
