#pragma once

#include "engine/config/Config.hpp"
#include "engine/scopes/Scope.hpp"

namespace BackEnd {

// Where the game server stands.
struct ConnectionSettings {
    static constexpr const char* FileName = "backend/ConnectionSettings";

    std::string Scheme = "http";
    std::string Host; // without one the game brings its own server along
    int Port = 7350;
    std::string ServerKey;
};
BOOST_DESCRIBE_STRUCT(ConnectionSettings, (), (Scheme, Host, Port, ServerKey))

// Binds the game's whole side of the server, but for the reconnection: to the host in the settings or,
// without one, to a server inside this program, with its database in the player's data folder.
void InstallServerConnection(engine::Scope& scope, const ConnectionSettings& settings);

}
