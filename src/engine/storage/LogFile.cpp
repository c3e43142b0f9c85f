/*
 * Constructing the object subscribes a listener to the debug log that passes each line to
 * AppendLine with the path and limit.
 */
#include "engine/storage/LogFile.hpp"

#include "engine/base/DebugLog.hpp"
#include "engine/storage/Files.hpp"

namespace engine {

LogFile::LogFile(const std::filesystem::path& path, std::size_t limit)
    : _listener(DebugLog::Listen(
          [path, limit](LogChannel, std::string_view line) { AppendLine(path, line, limit); })) {}

}
