#include "logging/Logger.hpp"

#include "engine/base/DebugLog.hpp"
#include "engine/config/Config.hpp"
#include "logging/LoggingConfig.hpp"

#include <algorithm>
#include <map>
#include <memory>
#include <mutex>
#include <stdexcept>

namespace Logging {

namespace {

std::mutex loggersMutex;

std::map<std::string, std::unique_ptr<Logger>, std::less<>>& Loggers() {
    static auto* loggers =
        new std::map<std::string, std::unique_ptr<Logger>, std::less<>>; // lines come until the end
    return *loggers;
}

void SetMinLogLevel(Logger& logger) {
    const engine::Config<LoggingConfig> config;
    const auto place = std::ranges::find(config->Data, logger.CategoryName(), &LoggingData::CategoryName);
    if (place != config->Data.end())
        logger.SetMinLogLevel(place->LogLevel);
}

engine::LogChannel ChannelOf(LogLevel level) {
    return level >= LogLevel::Error  ? engine::LogChannel::Error
           : level == LogLevel::Warn ? engine::LogChannel::Warning
                                     : engine::LogChannel::Normal;
}

}

void Logger::Log(LogLevel level, std::string_view message) {
    if (level < LogLevel::Verbose || level > LogLevel::None)
        throw std::out_of_range("logLevel " + std::to_string(int(level)));
    if (level == LogLevel::None)
        return;
    std::string line = "[" + engine::NameOf(level) + "] [" + _categoryName + "] ";
    line += message;
    engine::DebugLog::Write(ChannelOf(level), line);
}

ILogger& LoggerFactory::CreateLogger(std::string_view categoryName) {
    const std::lock_guard lock(loggersMutex);
    auto& logger = Loggers()[std::string(categoryName)];
    if (!logger) {
        logger = std::make_unique<Logger>(std::string(categoryName));
        SetMinLogLevel(*logger);
    }
    return *logger;
}

void LoggerFactory::UpdateMinLogLevels() {
    const std::lock_guard lock(loggersMutex);
    for (const auto& [name, logger] : Loggers())
        SetMinLogLevel(*logger);
}

}
