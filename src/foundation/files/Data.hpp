#pragma once

#include "engine/reflection/JsonText.hpp"
#include "engine/reflection/Reflection.hpp"
#include "engine/storage/Preferences.hpp"
#include "engine/tasks/Task.hpp"

#include <filesystem>
#include <vector>

namespace Foundation {

// The little that stays on the device outside the server, such as the logs of the simulator: JSON files in a
// folder of their own, JSON values among the preferences, tables for spreadsheets. A key is one plain file
// name, and a location a folder inside the program's data folder, such as "/Logs/": anything that would lead
// out of it, or names nothing, is refused with std::invalid_argument.
struct Data {
    static std::filesystem::path BasePath();
    static std::filesystem::path FileDataPath();

    template <class T>
    static void SaveToFile(const T& value, const std::string& key) {
        Write(PathOf(key), engine::ToJsonText(value));
    }
    // None when there is no such file; a broken one raises engine::JsonError.
    template <class T>
    static std::optional<T> LoadFromFile(const std::string& key) {
        return FromText<T>(Read(PathOf(key)));
    }
    template <class T>
    static std::optional<T> LoadFromFile(const std::string& key, const std::string& location) {
        return FromText<T>(ReadOrWarn(key, location));
    }
    static bool ExistOnDisk(const std::string& key);
    static bool ExistOnDisk(const std::string& key, const std::string& location);
    static void DeleteFile(const std::string& key);

    // Makes the folder when it is missing.
    static void ExistDirectory(const std::string& pathFolder);
    static void DeleteRootFolder();
    static void DeleteRootFolder(const std::string& path);

    template <class T>
    static void SaveToFileCustomLocation(const T& value, const std::string& key, const std::string& path) {
        Write(PathOf(key, path), engine::ToJsonText(value));
    }
    // The caller goes on while the file is written.
    template <class T>
    static engine::Task<> WriteToFileAsync(const std::string& key, const T& value) {
        return WriteInBackground(PathOf(key), engine::ToJsonText(value));
    }

    static bool Exist(const std::string& key) { return engine::Preferences::Has(key); }
    template <class T>
    static void Save(const T& value, const std::string& key) {
        engine::Preferences::Set(key, engine::ToJsonText(value));
    }
    template <class T>
    static std::optional<T> Get(const std::string& key) {
        return FromText<T>(PreferenceOrWarn(key));
    }

    // One line for the names of the members, then one for each record.
    template <class T>
    static void SaveToCSV(const std::vector<T>& result, const std::string& key) {
        const engine::Type& type = engine::TypeOf<T>();
        std::string text = HeaderLine(type);
        for (const T& record : result)
            text += RecordLine(&record, type);
        Write(BasePath() / (CheckedKey(key) + ".csv"), text);
    }

private:
    template <class T>
    static std::optional<T> FromText(const std::optional<std::string>& text) {
        return text ? std::optional<T>(engine::FromJsonText<T>(*text)) : std::nullopt;
    }
    static const std::string& CheckedKey(const std::string& key);
    static std::filesystem::path PathOf(const std::string& key);
    static std::filesystem::path PathOf(const std::string& key, const std::string& location);
    static void Write(const std::filesystem::path& path, const std::string& text);
    static engine::Task<> WriteInBackground(std::filesystem::path path, std::string text);
    static std::optional<std::string> Read(const std::filesystem::path& path);
    static std::optional<std::string> ReadOrWarn(const std::string& key, const std::string& location);
    static std::optional<std::string> PreferenceOrWarn(const std::string& key);
    static std::string HeaderLine(const engine::Type& type);
    static std::string RecordLine(const void* record, const engine::Type& type);
};

}
