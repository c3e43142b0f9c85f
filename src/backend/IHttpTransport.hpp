#pragma once

#include "engine/tasks/Task.hpp"
#include "gameserver/HttpMessages.hpp"

#include <stdexcept>

namespace BackEnd {

// The server could not be reached, or its answer got lost.
class TransportError : public std::runtime_error {
public:
    using std::runtime_error::runtime_error;
};

// Carries requests to the game server. An answer always arrives in a later frame than its request.
class IHttpTransport {
public:
    virtual ~IHttpTransport() = default;
    virtual engine::Task<GameServers::HttpReply> Send(GameServers::HttpRequest request) = 0;
};

}
