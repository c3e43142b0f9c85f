/*
 * Sorts log lines into normal ones, warnings and errors while an instance lives, for tests to
 * search or clear.
 */
#pragma once

#include "engine/base/DebugLog.hpp"

#include <string>
#include <vector>

// Collects the lines of the log while it lives, and keeps them off the console.
class LogCapture {
public:
    LogCapture() { engine::DebugLog::SetConsole(false); }
    ~LogCapture() { engine::DebugLog::SetConsole(true); }

    std::vector<std::string> Lines, Warnings, Errors;

    // Finds a part of a line in any of the three lists.
    bool Has(std::string_view part) const {
        for (const auto* lines : {&Lines, &Warnings, &Errors})
            for (const std::string& line : *lines)
                if (line.find(part) != std::string::npos)
                    return true;
        return false;
    }

private:
    // Declared after the lists, so it starts listening once they exist and lets go before they are
    // destroyed.
    std::shared_ptr<void> _listener =
        engine::DebugLog::Listen([this](engine::LogChannel channel, std::string_view line) {
            (channel == engine::LogChannel::Normal    ? Lines
             : channel == engine::LogChannel::Warning ? Warnings
                                                      : Errors)
                .emplace_back(line);
        });
};
