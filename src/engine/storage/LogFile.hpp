#pragma once

#include <filesystem>
#include <memory>

namespace engine {

// Writes all lines of the log into a file, from the last game's end on.
class LogFile {
public:
    explicit LogFile(const std::filesystem::path& path, std::size_t limit = 4'000'000);

private:
    std::shared_ptr<void> _listener;
};

}
