#pragma once

#include "gameserver/Mailbox.hpp"

#include <thread>

namespace BackEnd {

// A socket to a server on the network, on a thread of its own.
class WebSocket {
public:
    // The address is such as "http://localhost:7350".
    WebSocket(std::string address, std::string target);

    GameServers::Mailbox Messages;

private:
    void Run(const std::stop_token& closing, const std::string& address, const std::string& target);

    std::jthread _thread; // ends first
};

}
