#pragma once

#include "gameserver/GameServer.hpp"

#include <memory>

namespace GameServers {

// Lets programs reach a game server over the network. It runs on threads of its own until it goes.
class HttpFront {
public:
    // Port 0 takes any free one. Only this machine is served unless another address is named.
    HttpFront(GameServer& server, int port, const std::string& address = "127.0.0.1");
    HttpFront(const HttpFront&) = delete;
    HttpFront& operator=(const HttpFront&) = delete;
    ~HttpFront();

    int Port() const { return _port; }
    void Wait();

private:
    struct Listener;
    std::unique_ptr<Listener> _listener;
    int _port = 0;
};

}
