#include "builds/BuildInfoConfig.hpp"

#include "engine/config/Config.hpp"
#include "engine/time/DateTime.hpp"

#include <filesystem>
#include <fmt/core.h>

namespace Builds {

namespace {

std::string TimeOfProgram() {
    std::error_code error;
    const auto written = std::filesystem::last_write_time("/proc/self/exe", error);
    if (error)
        return {};
    const auto sinceEpoch = std::chrono::file_clock::to_sys(written).time_since_epoch();
    return engine::DateTime::FromUnixSeconds(
               double(std::chrono::floor<std::chrono::seconds>(sinceEpoch).count()))
               .Text() +
           " UTC";
}

BuildInfoConfig Completed(BuildInfoConfig info) {
    if (info.BuildTime.empty())
        info.BuildTime = TimeOfProgram();
    if (info.FullInfo.empty())
        info.FullInfo = fmt::format("{} ({}), {}, built {}", info.BuildAppVersion, info.BuildVersionCode,
                                    info.BuildCredentialType, info.BuildTime);
    return info;
}

}

const BuildInfoConfig& BuildInfoConfig::Instance() {
    static const BuildInfoConfig info = Completed(*engine::Config<BuildInfoConfig>());
    return info;
}

}
