#pragma once

#include "builds/BuildEnvironmentConfig.hpp"

#include <string>
#include <vector>

namespace Builds {

struct ServerData {
    std::int32_t Port = 0;
    std::string Host;
    std::string Scheme;
    std::string ServerKey;
    BuildEnvironment Environment{};
};
BOOST_DESCRIBE_STRUCT(ServerData, (), (Port, Host, Scheme, ServerKey, Environment))

// The game server of each environment.
struct ServerConfig {
    BuildEnvironment Environment{};
    std::vector<Builds::ServerData> Servers;

    // A prototype plays on the development server. An empty record when the environment has none.
    Builds::ServerData ServerData() const;
};
BOOST_DESCRIBE_STRUCT(ServerConfig, (), (Environment, Servers))

}
