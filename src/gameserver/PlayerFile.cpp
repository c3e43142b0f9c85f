#include "gameserver/PlayerFile.hpp"

#include "engine/base/AtEnd.hpp"
#include "engine/base/DebugLog.hpp"
#include "engine/storage/Files.hpp"

namespace GameServers {

using engine::DebugLog;

namespace {

// Even when the file and the newer copy are lost together, no more than a minute is.
constexpr std::chrono::seconds shortestPause{25};
// Everybody waits while a copy is made. With a large file that takes seconds, so copies become rarer.
constexpr int pauseForTimeOfCopy = 50;

std::filesystem::path Beside(std::filesystem::path file, const char* extension) {
    return file.replace_extension(extension);
}

int GenerationOf(const std::filesystem::path& copy) {
    return PlayerStore::GenerationOf(engine::ReadFile(copy).value_or("")).value_or(0);
}

}

PlayerFile::PlayerFile(std::filesystem::path file)
    : _file(std::move(file)),
      _newCopy(Beside(_file, ".copy.db")),
      _oldCopy(Beside(_file, ".older.copy.db")) {
    try {
        Start();
    } catch (const NotWrittenError& error) {
        DebugLog::Error(error.what()); // whoever asks first tries again
    }
}

PlayerFile::~PlayerFile() {
    try {
        Copy();
    } catch (const std::exception& error) {
        DebugLog::Error(error.what()); // the next start returns to the copy
    }
}

void PlayerFile::Start() {
    try {
        OpenFirst();
    } catch (const DamagedError& error) {
        DebugLog::Error(error.what());
        Restore();
    } catch (...) {
        _store.reset(); // which nobody has checked
        throw;
    }
}

void PlayerFile::OpenFirst() {
    if (_file.empty()) {
        _store.emplace(_file);
        return;
    }
    Open();
    // A file that was emptied, or has lost the one beside it with its latest changes, looks sound.
    if (_store->Generation() < std::max(GenerationOf(_newCopy), GenerationOf(_oldCopy)))
        throw DamagedError("The server's data is older than its copy");
    Copy();
}

void PlayerFile::Open() {
    _store.emplace(_file);
    _store->CheckSoundness();
}

void PlayerFile::Restore() {
    try {
        if (!RestoreFrom(_newCopy) && !RestoreFrom(_oldCopy)) {
            PutFileAside();
            DebugLog::Error("There is no copy of the server's data, so it starts anew");
            Open();
        }
    } catch (const std::filesystem::filesystem_error& error) {
        throw NotWrittenError(error.what());
    }
    Copy();
}

bool PlayerFile::RestoreFrom(const std::filesystem::path& copy) {
    _store.reset();
    const auto content = engine::ReadFile(copy);
    if (!content || content->empty())
        return false;
    const std::filesystem::path restored = Beside(_file, ".restored.db");
    engine::WriteFile(restored, *content); // until the disk takes it, everything stays in its place
    PutFileAside();
    std::filesystem::rename(restored, _file);
    try {
        Open();
    } catch (const DamagedError& error) {
        DebugLog::Error("A copy of the server's data is damaged too: " + std::string(error.what()));
        return false;
    }
    DebugLog::Error("The last good copy of the server's data takes its place");
    return true;
}

void PlayerFile::PutFileAside() {
    _store.reset();
    for (const char* part : {"", "-wal", "-shm"})
        if (const std::filesystem::path file = _file.string() + part; std::filesystem::exists(file))
            DebugLog::Error("The server's data is damaged and kept as " +
                            engine::PutAside(file).filename().string());
}

void PlayerFile::Tend(engine::DateTime now) {
    if (!_copiedAt.IsSet())
        _copiedAt = now; // it was copied when it was opened
    if (now >= _copiedAt && now - _copiedAt <= _pause)
        return;
    _copiedAt = now;
    Copy();
}

void PlayerFile::Copy() {
    if (_file.empty() || !_store)
        return;
    const auto start = std::chrono::steady_clock::now();
    const engine::AtEnd setPause([this, start] {
        const auto taken = std::chrono::steady_clock::now() - start;
        _pause = std::max<engine::TimeSpan>(
            shortestPause, std::chrono::duration_cast<engine::TimeSpan>(taken * pauseForTimeOfCopy));
    });
    _store->CheckSoundness();
    try {
        KeepCopy(_store->NextCopy());
    } catch (const DamagedError&) {
        throw;
    } catch (const std::exception& error) {
        DebugLog::Error(std::string("The copy of the server's data stays as it was: ") + error.what());
    }
}

void PlayerFile::KeepCopy(const std::string& content) {
    if (std::filesystem::exists(_newCopy))
        std::filesystem::rename(_newCopy, _oldCopy);
    engine::WriteFile(_newCopy, content);
}

}
