#pragma once

#include "backend/ThreadTransport.hpp"

namespace BackEnd {

// Reaches a server over the network.
class CurlTransport final : public ThreadTransport {
public:
    // Such as "http://localhost:7350".
    explicit CurlTransport(const std::string& address);
};

}
