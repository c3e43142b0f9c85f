#pragma once

#include "backend/IHttpTransport.hpp"
#include "engine/scopes/Scope.hpp"

#include <memory>

namespace BackEnd {

// Reaches a server over the network, on threads of its own.
class CurlTransport final : public engine::Object, public IHttpTransport, public engine::IDisposable {
public:
    // Such as "http://localhost:7350".
    explicit CurlTransport(std::string address);
    ~CurlTransport() override;
    engine::Task<GameServers::HttpReply> Send(GameServers::HttpRequest request) override;
    void Dispose() override;

private:
    struct Workers;
    std::unique_ptr<Workers> _workers;
};

}
