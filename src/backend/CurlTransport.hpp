#pragma once

#include "backend/ISocketTransport.hpp"
#include "backend/ThreadTransport.hpp"

namespace BackEnd {

// Reaches a server over the network.
class CurlTransport final : public ThreadTransport, public ISocketTransport {
public:
    // An answer that passes one of them is given up.
    struct Limits {
        std::size_t Bytes = 32 * 1024 * 1024;
        long Seconds = 60;
    };

    // Such as "http://localhost:7350".
    explicit CurlTransport(const std::string& address) : CurlTransport(address, Limits()) {}
    CurlTransport(const std::string& address, Limits limits);
    std::shared_ptr<GameServers::Mailbox> OpenSocket(const std::string& loginToken) override;

private:
    std::string _address;
};

}
