#include "engine/storage/Files.hpp"

#include <cstdlib>
#include <fcntl.h>
#include <fstream>
#include <sstream>
#include <sys/file.h>
#include <system_error>
#include <unistd.h>

namespace engine {

namespace {

std::filesystem::path& ChosenFolder() {
    static std::filesystem::path folder;
    return folder;
}

std::filesystem::path UsualFolder() {
    if (const char* data = std::getenv("XDG_DATA_HOME"); data && *data)
        return std::filesystem::path(data) / "cardkeep";
    const char* home = std::getenv("HOME");
    return std::filesystem::path(home ? home : ".") / ".local/share/cardkeep";
}

[[noreturn]] void ThrowLastError(const std::filesystem::path& path) {
    throw std::filesystem::filesystem_error("can't write the file", path,
                                            std::error_code(errno, std::generic_category()));
}

void WriteSynced(const std::filesystem::path& path, std::string_view content) {
    const int file = ::open(path.c_str(), O_WRONLY | O_CREAT | O_TRUNC | O_CLOEXEC, 0600);
    if (file < 0)
        ThrowLastError(path);
    while (!content.empty()) {
        const ssize_t written = ::write(file, content.data(), content.size());
        if (written < 0) {
            ::close(file);
            ThrowLastError(path);
        }
        content.remove_prefix(std::size_t(written));
    }
    const bool isSynced = ::fsync(file) == 0;
    if (::close(file) != 0 || !isSynced)
        ThrowLastError(path);
}

// Until the folder itself is on disk, a new name in it may be lost with the machine's power.
void SyncFolder(const std::filesystem::path& folder) {
    const int file = ::open(folder.empty() ? "." : folder.c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC);
    if (file < 0)
        return;
    ::fsync(file);
    ::close(file);
}

std::filesystem::path& ChosenContent() {
    static std::filesystem::path folder;
    return folder;
}

// Beside the program, or above it when it runs from a build folder.
std::filesystem::path UsualContent() {
    std::error_code error;
    auto folder = std::filesystem::read_symlink("/proc/self/exe", error).parent_path();
    while (!std::filesystem::exists(folder / "content/config", error) && folder.has_relative_path())
        folder = folder.parent_path();
    return folder / "content";
}

}

std::filesystem::path ContentFolder() {
    static const std::filesystem::path usual = UsualContent();
    return ChosenContent().empty() ? usual : ChosenContent();
}

void SetContentFolder(std::filesystem::path folder) { ChosenContent() = std::move(folder); }

std::filesystem::path ContentFile(std::string_view folder, std::string_view address,
                                  std::string_view extension) {
    if (address.empty() || address.starts_with('/') || address.find("..") != std::string_view::npos)
        return {};
    return ContentFolder() / folder / (std::string(address) += extension);
}

std::filesystem::path DataFolder() { return ChosenFolder().empty() ? UsualFolder() : ChosenFolder(); }

void SetDataFolder(std::filesystem::path folder) { ChosenFolder() = std::move(folder); }

std::optional<std::string> ReadFile(const std::filesystem::path& path) {
    const std::ifstream file(path, std::ios::binary);
    if (!file)
        return std::nullopt;
    std::ostringstream content;
    content << file.rdbuf();
    return std::move(content).str();
}

void WriteFile(const std::filesystem::path& path, std::string_view content) {
    if (path.has_parent_path())
        std::filesystem::create_directories(path.parent_path());
    auto draft = path;
    draft += ".new";
    WriteSynced(draft, content);
    std::filesystem::rename(draft, path);
    SyncFolder(path.parent_path());
}

void AppendLine(const std::filesystem::path& path, std::string_view line, std::size_t limit) {
    std::error_code error;
    std::filesystem::create_directories(path.parent_path(), error);
    if (const auto size = std::filesystem::file_size(path, error); !error && size > limit)
        std::filesystem::rename(
            path, std::filesystem::path(path).replace_extension(".old" + path.extension().string()), error);
    std::ofstream(path, std::ios::app) << line << '\n';
}

std::filesystem::path PutAside(const std::filesystem::path& path) {
    auto aside = path;
    for (int number = 1; number == 1 || std::filesystem::exists(aside); ++number)
        aside.replace_filename(path.stem().string() + ".broken" +
                               (number == 1 ? "" : "-" + std::to_string(number)) + path.extension().string());
    std::filesystem::rename(path, aside);
    return aside;
}

FolderLock::FolderLock(const std::filesystem::path& folder) {
    std::error_code error;
    std::filesystem::create_directories(folder, error);
    _file = ::open((folder / "game.lock").c_str(), O_RDWR | O_CREAT | O_CLOEXEC, 0600);
    if (_file >= 0 && ::flock(_file, LOCK_EX | LOCK_NB) == 0)
        return;
    const int reason = errno;
    ::close(_file);
    if (reason == EWOULDBLOCK)
        throw std::runtime_error("The game is already running with the data in " + folder.string());
    throw std::runtime_error("The game can't keep its data in " + folder.string() + ": " +
                             (error ? error.message() : std::generic_category().message(reason)));
}

FolderLock::~FolderLock() { ::close(_file); }

}
