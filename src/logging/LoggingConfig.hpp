#pragma once

#include "engine/reflection/Reflection.hpp"
#include "logging/Logger.hpp"

#include <vector>

namespace Logging {

BOOST_DESCRIBE_ENUM(LogLevel, Verbose, Debug, Info, Warn, Error, Fatal, None)

struct LoggingData {
    std::string CategoryName;
    Logging::LogLevel LogLevel = Logging::LogLevel::Verbose;
};
BOOST_DESCRIBE_STRUCT(LoggingData, (), (CategoryName, LogLevel))

// The least level that each category writes. The first entry of a name counts; a category without one writes
// all.
struct LoggingConfig {
    static constexpr const char* FileName = "logging/LoggingConfig";

    std::vector<LoggingData> Data;
};
BOOST_DESCRIBE_STRUCT(LoggingConfig, (), (Data))

}
