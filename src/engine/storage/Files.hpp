#pragma once

#include <filesystem>
#include <optional>
#include <string>
#include <string_view>

namespace engine {

// The folder in which this program may keep data on the device. Settable, so that tests and second players
// have their own.
std::filesystem::path DataFolder();
void SetDataFolder(std::filesystem::path folder);

// The folder of what the game is made of besides code: templates, tables, pictures, sounds.
std::filesystem::path ContentFolder();
void SetContentFolder(std::filesystem::path folder);
// The file of an asset: ("sounds", "coins/one", ".ogg"). Addresses also come from the server's tables, so one
// that would lead out of the folder gives an empty path.
std::filesystem::path ContentFile(std::string_view folder, std::string_view address,
                                  std::string_view extension);

// None when there is no such file.
std::optional<std::string> ReadFile(const std::filesystem::path& path);
// Whole or not at all, also when the machine stops in the middle: the old content stays until the new one is
// on disk.
void WriteFile(const std::filesystem::path& path, std::string_view content);
// A full file is put aside first, as "log.old.txt", and takes the place of the one before it: both together
// never grow beyond twice the limit. A disk that refuses the line is no failure.
void AppendLine(const std::filesystem::path& path, std::string_view line, std::size_t limit);
// Gives a damaged file another name, "preferences.broken.json", and keeps those that were put aside before.
std::filesystem::path PutAside(const std::filesystem::path& path);

// Held by the one game that may use a data folder. It goes with its program, however that ends.
class FolderLock {
public:
    // Raises an error that a player can read when another game has the folder, or when it can't be written.
    explicit FolderLock(const std::filesystem::path& folder);
    FolderLock(const FolderLock&) = delete;
    FolderLock& operator=(const FolderLock&) = delete;
    ~FolderLock();

private:
    int _file;
};

}
