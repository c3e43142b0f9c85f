#pragma once

#include "gameserver/PlayerStore.hpp"

namespace GameServers {

// Keeps the players' data alive. Beside their file lie two copies from the last minute, each made of a state
// that was read as a whole before. When the file turns out to be damaged, or older than its copies, it is put
// aside and the newest sound copy takes its place. While the disk refuses to write, each use fails with a
// NotWrittenError and the next one tries again.
class PlayerFile {
public:
    // In memory when the path is empty.
    explicit PlayerFile(std::filesystem::path file);
    PlayerFile(const PlayerFile&) = delete;
    PlayerFile& operator=(const PlayerFile&) = delete;
    ~PlayerFile();

    PlayerStore* operator->() {
        if (!_store)
            Start();
        return &*_store;
    }
    // After a DamagedError.
    void Restore();
    // Makes the next copy when it is time to, or finds that the file is damaged.
    void Tend(engine::DateTime now);

private:
    void Start();
    void OpenFirst();
    void Open();
    bool RestoreFrom(const std::filesystem::path& copy);
    void Copy();
    void KeepCopy(const std::string& content);
    void PutFileAside();

    const std::filesystem::path _file;
    const std::filesystem::path _newCopy, _oldCopy;
    std::optional<PlayerStore> _store;
    engine::DateTime _copiedAt;
    engine::TimeSpan _pause{}; // until the next copy
};

}
