#pragma once

#include "engine/base/DebugLog.hpp"
#include "engine/base/Object.hpp"

#include <deque>
#include <filesystem>
#include <mutex>

namespace Tools {

// Keeps the latest lines of the log for testers who share it. Their files hold no secret and no player's
// data: what was said to the server and what it answered is left out.
class SharedLog final : public engine::Object {
public:
    // A new file in the data folder, named by the time.
    std::filesystem::path Save();
    static std::filesystem::path Save(const std::string& text);

private:
    void Add(std::string_view line);

    static constexpr std::size_t MostLines = 5000;
    std::mutex _mutex; // any thread writes to the log
    std::deque<std::string> _lines;
    std::shared_ptr<void> _listener =
        engine::DebugLog::Listen([this](engine::LogChannel, std::string_view line) { Add(line); });
};

}
