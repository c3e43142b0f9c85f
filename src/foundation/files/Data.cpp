#include "foundation/files/Data.hpp"

#include "engine/storage/Files.hpp"
#include "engine/tasks/FrameLoop.hpp"
#include "logging/Log.hpp"

#include <future>

namespace Foundation {

using engine::Type;
using std::filesystem::path;

namespace {

bool IsPlainName(std::string_view name) {
    return !name.empty() && name != "." && name != ".." &&
           name.find_first_of(std::string_view("/\\\0", 3)) == std::string_view::npos;
}

path FolderIn(const path& base, const std::string& location) {
    path folder = base;
    for (const path& part : path(location).relative_path())
        if (!part.empty()) { // what follows the last slash
            if (!IsPlainName(part.string()))
                throw std::invalid_argument("\"" + location + "\" is no folder for data");
            folder /= part;
        }
    if (folder == base)
        throw std::invalid_argument("\"" + location + "\" names no folder");
    return folder;
}

void WarnOfMissingFile(const std::string& key, const std::string& folder) {
    Log::Editor::Warn("File not found with name : {} on path : {}", key, folder);
}

std::string CellText(const void* value, const Type& type) {
    if (type.Kind == Type::Kinds::Text)
        return *static_cast<const std::string*>(value);
    if (type.Kind == Type::Kinds::Enumeration)
        if (const auto name = type.NameOf(type.GetInteger(value)))
            return std::string(*name);
    return engine::WriteJsonText(value, type);
}

void AddCell(std::string& line, std::string cell) {
    if (cell.find_first_of(",\"\r\n") != std::string::npos) {
        for (std::size_t place = 0; (place = cell.find('"', place)) != std::string::npos; place += 2)
            cell.insert(place, 1, '"');
        cell = '"' + cell + '"';
    }
    line += cell + ',';
}

}

path Data::BasePath() { return engine::DataFolder(); }

path Data::FileDataPath() { return BasePath() / "FileData"; }

const std::string& Data::CheckedKey(const std::string& key) {
    if (!IsPlainName(key))
        throw std::invalid_argument("\"" + key + "\" is no name for a file");
    return key;
}

path Data::PathOf(const std::string& key) { return FileDataPath() / (CheckedKey(key) + ".json"); }

path Data::PathOf(const std::string& key, const std::string& location) {
    return FolderIn(BasePath(), location) / (CheckedKey(key) + ".json");
}

bool Data::ExistOnDisk(const std::string& key) { return exists(PathOf(key)); }

bool Data::ExistOnDisk(const std::string& key, const std::string& location) {
    return exists(PathOf(key, location));
}

void Data::DeleteFile(const std::string& key) {
    if (!std::filesystem::remove(PathOf(key)))
        WarnOfMissingFile(key, FileDataPath().string() + "/");
}

void Data::ExistDirectory(const std::string& pathFolder) {
    create_directories(FolderIn(FileDataPath(), pathFolder));
}

void Data::DeleteRootFolder() { remove_all(FileDataPath()); }

void Data::DeleteRootFolder(const std::string& path) { remove_all(FolderIn(BasePath(), path)); }

void Data::Write(const path& path, const std::string& text) { engine::WriteFile(path, text); }

engine::Task<> Data::WriteInBackground(path path, std::string text) {
    // Should the game end first, the future still waits until the file is whole.
    std::future<void> writing =
        std::async(std::launch::async, [path, text = std::move(text)] { Write(path, text); });
    co_await engine::Until(
        [&] { return writing.wait_for(std::chrono::seconds(0)) == std::future_status::ready; });
    writing.get();
}

std::optional<std::string> Data::Read(const path& path) { return engine::ReadFile(path); }

std::optional<std::string> Data::ReadOrWarn(const std::string& key, const std::string& location) {
    auto text = Read(PathOf(key, location));
    if (!text)
        WarnOfMissingFile(key, BasePath().string() + location);
    return text;
}

std::optional<std::string> Data::PreferenceOrWarn(const std::string& key) {
    auto text = engine::Preferences::Get(key);
    if (!text)
        Log::Editor::Warn("No exist data with key {}", key);
    return text;
}

std::string Data::HeaderLine(const Type& type) {
    std::string line;
    for (const engine::Member& member : type.Members)
        AddCell(line, std::string(member.Name));
    line.back() = '\n';
    return line;
}

std::string Data::RecordLine(const void* record, const Type& type) {
    std::string line;
    for (const engine::Member& member : type.Members)
        AddCell(line, CellText(member.In(const_cast<void*>(record)), *member.OfType()));
    line.back() = '\n';
    return line;
}

}
