#pragma once

#include "backend/IHttpTransport.hpp"
#include "engine/scopes/Scope.hpp"

#include <functional>
#include <memory>
#include <stop_token>

namespace BackEnd {

// Carries one request and waits for its answer; TransportError when there is none. It should give up soon
// after the token says that the game is closing.
using Carrier =
    std::function<GameServers::HttpReply(const GameServers::HttpRequest&, const std::stop_token&)>;

// Keeps waiting off the game's thread: requests leave on threads of their own, answers come back through the
// frame loop.
class ThreadTransport : public engine::Object, public IHttpTransport, public engine::IDisposable {
public:
    // Each thread gets a carrier of its own.
    ThreadTransport(int threadCount, const std::function<Carrier()>& makeCarrier);
    ~ThreadTransport() override;
    engine::Task<GameServers::HttpReply> Send(GameServers::HttpRequest request) override;
    void Dispose() override;

private:
    engine::Task<GameServers::HttpReply> HandOver(GameServers::HttpRequest request);

    struct Workers;
    std::unique_ptr<Workers> _workers;
};

}
