#pragma once

#include <atomic>
#include <cstdint>
#include <string>
#include <string_view>

namespace Logging {

enum class LogLevel : std::int32_t { Verbose, Debug, Info, Warn, Error, Fatal, None };

class ILogger {
public:
    virtual ~ILogger() = default;
    virtual const std::string& CategoryName() const = 0;
    virtual LogLevel MinLogLevel() const = 0;
    virtual void SetMinLogLevel(LogLevel level) = 0;
    // Writes whatever it is given; testing the level is the categories' business.
    virtual void Log(LogLevel level, std::string_view message) = 0;
};

// Writes the lines of one category to the platform's log, on the channel of their level.
class Logger final : public ILogger {
public:
    explicit Logger(std::string categoryName) : _categoryName(std::move(categoryName)) {}

    const std::string& CategoryName() const override { return _categoryName; }
    LogLevel MinLogLevel() const override { return _minLogLevel; }
    void SetMinLogLevel(LogLevel level) override { _minLogLevel = level; }
    void Log(LogLevel level, std::string_view message) override;

private:
    const std::string _categoryName;
    std::atomic<LogLevel> _minLogLevel = LogLevel::Verbose;
};

// Keeps one logger for each category name for the whole run.
class LoggerFactory {
public:
    // The level comes from the logging configuration, once.
    static ILogger& CreateLogger(std::string_view categoryName);
    // Applies the configuration again to all.
    static void UpdateMinLogLevels();
};

}
