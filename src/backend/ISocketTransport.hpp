#pragma once

#include "gameserver/Mailbox.hpp"

#include <memory>

namespace BackEnd {

// Opens sockets, on which the server speaks by itself.
class ISocketTransport {
public:
    virtual ~ISocketTransport() = default;
    // What the server says gathers there. It ends with the connection, also with one that never stood;
    // whoever lets go of it hangs up.
    virtual std::shared_ptr<GameServers::Mailbox> OpenSocket(const std::string& loginToken) = 0;
};

}
