#include "builds/BuildEnvironmentConfig.hpp"
#include "builds/CdnConfig.hpp"
#include "builds/ServerConfig.hpp"
#include "engine/config/Config.hpp"

#include <algorithm>

namespace Builds {

const BuildEnvironmentConfig& BuildEnvironmentConfig::Instance() {
    static const engine::Config<BuildEnvironmentConfig> config;
    return *config;
}

const CdnConfig& CdnConfig::Instance() {
    static const engine::Config<CdnConfig> config;
    return *config;
}

ServerData ServerConfig::ServerData() const {
    const auto wanted =
        Environment == BuildEnvironment::Prototype ? BuildEnvironment::Development : Environment;
    const auto server = std::ranges::find(Servers, wanted, &Builds::ServerData::Environment);
    return server == Servers.end() ? Builds::ServerData() : *server;
}

}
