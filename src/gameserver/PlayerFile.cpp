#include "gameserver/PlayerFile.hpp"

#include "engine/base/DebugLog.hpp"
#include "engine/storage/Files.hpp"

namespace GameServers {

using engine::DebugLog;

namespace {

constexpr std::chrono::minutes longestCopyAge{1};

bool IsEmpty(const std::filesystem::path& file) {
    std::error_code error;
    const auto size = std::filesystem::file_size(file, error);
    return error || size == 0;
}

}

PlayerFile::PlayerFile(std::filesystem::path file) : _file(std::move(file)) {
    // A file that was emptied would pass for that of a new player.
    const bool isEmptied = !_file.empty() && IsEmpty(_file) && !IsEmpty(CopyPath());
    try {
        isEmptied ? Restore() : Open();
    } catch (const DamagedError& error) {
        DebugLog::Error(error.what());
        Restore();
    }
}

PlayerFile::~PlayerFile() {
    try {
        Copy();
    } catch (const DamagedError& error) {
        DebugLog::Error(error.what()); // the next start returns to the copy
    }
}

void PlayerFile::Open() {
    _store.emplace(_file);
    Copy();
}

void PlayerFile::Restore() {
    _store.reset();
    const auto copy = engine::ReadFile(CopyPath());
    for (const char* part : {"", "-wal", "-shm"})
        if (const std::filesystem::path file = _file.string() + part; std::filesystem::exists(file))
            DebugLog::Error("The server's data is damaged and kept as " +
                            engine::PutAside(file).filename().string());
    if (copy)
        engine::WriteFile(_file, *copy);
    DebugLog::Error(copy ? "The last good copy of the server's data takes its place"
                         : "There is no copy of the server's data, so it starts anew");
    try {
        Open();
    } catch (const DamagedError&) {
        if (!copy)
            throw;
        engine::PutAside(CopyPath());
        Restore();
    }
}

void PlayerFile::Tend() {
    if (std::chrono::steady_clock::now() - _copiedAt > longestCopyAge)
        Copy();
}

void PlayerFile::Copy() {
    if (_file.empty() || !_store)
        return;
    _copiedAt = std::chrono::steady_clock::now();
    _store->CheckSoundness();
    try {
        engine::WriteFile(CopyPath(), _store->Content());
    } catch (const std::exception& error) {
        DebugLog::Error(std::string("The copy of the server's data stays as it was: ") + error.what());
    }
}

std::filesystem::path PlayerFile::CopyPath() const {
    auto path = _file;
    return path.replace_extension(".copy.db");
}

}
