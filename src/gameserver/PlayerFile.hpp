#pragma once

#include "gameserver/PlayerStore.hpp"

#include <chrono>

namespace GameServers {

// Keeps the players' data alive. Beside their file lies a copy from the last minutes that was checked to be
// sound; when the file turns out to be damaged, it is put aside and the copy takes its place.
class PlayerFile {
public:
    // In memory when the path is empty.
    explicit PlayerFile(std::filesystem::path file);
    PlayerFile(const PlayerFile&) = delete;
    PlayerFile& operator=(const PlayerFile&) = delete;
    ~PlayerFile();

    PlayerStore* operator->() { return &*_store; }
    // After a DamagedError.
    void Restore();
    // Renews the copy once it has grown old, or finds that the file is damaged.
    void Tend();

private:
    void Open();
    void Copy();
    std::filesystem::path CopyPath() const;

    const std::filesystem::path _file;
    std::optional<PlayerStore> _store;
    std::chrono::steady_clock::time_point _copiedAt;
};

}
