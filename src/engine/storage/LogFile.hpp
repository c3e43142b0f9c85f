#pragma once

#include "engine/base/DebugLog.hpp"

#include <filesystem>
#include <fstream>

namespace engine {

// Writes all lines of the log into a file, from the last game's end on. A full one is put aside and takes the
// place of the one before it, so that both together never grow beyond twice the limit.
class LogFile {
public:
    explicit LogFile(std::filesystem::path path, std::size_t limit = 4'000'000);

private:
    void Write(std::string_view line);

    const std::filesystem::path _path;
    const std::size_t _limit;
    std::size_t _size = 0;
    std::ofstream _file;
    std::shared_ptr<void> _listener;
};

}
