#include "tools/logsharing/SharedLog.hpp"

#include "engine/storage/Files.hpp"

#include <ctime>
#include <fmt/chrono.h>

namespace Tools {

void SharedLog::Add(std::string_view line) {
    constexpr std::size_t longestLine = 300;
    std::string shared(line.substr(0, std::min(line.find_first_of("{\n"), longestLine)));
    const std::lock_guard lock(_mutex);
    _lines.push_back(std::move(shared));
    if (_lines.size() > MostLines)
        _lines.pop_front();
}

std::filesystem::path SharedLog::Save() {
    std::string text;
    {
        const std::lock_guard lock(_mutex);
        for (const std::string& line : _lines)
            text += line + "\n";
    }
    return Save(text);
}

std::filesystem::path SharedLog::Save(const std::string& text) {
    const std::time_t now = std::time(nullptr);
    const auto file = engine::DataFolder() / fmt::format("{:%d-%m-%Y--%H-%M-%S}.txt", fmt::localtime(now));
    engine::WriteFile(file, text);
    engine::DebugLog::Normal("Logs saved to: " + file.string());
    return file;
}

}
