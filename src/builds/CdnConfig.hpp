#pragma once

#include "engine/reflection/Describe.hpp"

#include <string>

namespace Builds {

// Where content that is not part of the program would be downloaded from.
struct CdnConfig {
    static constexpr const char* FileName = "builds/CdnConfig";

    std::string CdnCurrentUrl;
    std::string CdnReleaseUrl;
    std::string CdnDevelopUrl;

    static const CdnConfig& Instance();
};
BOOST_DESCRIBE_STRUCT(CdnConfig, (), (CdnCurrentUrl, CdnReleaseUrl, CdnDevelopUrl))

struct CdnEndpoint {
    static const std::string& URL() { return CdnConfig::Instance().CdnCurrentUrl; }
};

}
