#pragma once

#include "engine/reflection/Describe.hpp"

#include <string>

namespace Builds {

// What was built and when, for testers and for the reports that they send. Whoever packs a release writes it
// into content/config/builds/BuildInfoConfig.json.
struct BuildInfoConfig {
    static constexpr const char* FileName = "builds/BuildInfoConfig";

    std::string FullInfo;
    std::string BuildAppVersion;
    std::string BuildVersionCode;
    std::string BuildCredentialType;
    std::string BuildTime;

    // A build that nobody packed tells the time of the program itself.
    static const BuildInfoConfig& Instance();
};
BOOST_DESCRIBE_STRUCT(BuildInfoConfig, (),
                      (FullInfo, BuildAppVersion, BuildVersionCode, BuildCredentialType, BuildTime))

}
