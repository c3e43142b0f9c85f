#include "backend/MemoryTransport.hpp"

#include "engine/tasks/FrameLoop.hpp"

namespace BackEnd {

using namespace engine;
using namespace GameServers;

HttpReply ServerLine::Deliver(const HttpRequest& request) {
    const std::string name = request.Path.substr(request.Path.rfind('/') + 1);
    _calls.push_back(request.Body.empty() ? name : name + " " + request.Body);
    if (const auto refusal = _refusals.find(name); refusal != _refusals.end() && refusal->second > 0) {
        --refusal->second;
        return {200, R"({"payload": "{\"isSucceeded\": false, \"resultDescription\": \"refused\", )"
                     R"(\"IsSucceeded\": false, \"ResultDescription\": \"refused\"}"})"};
    }
    return Server.Handle(request);
}

Task<> MemoryTransport::Travel() {
    if (_line.DelaySeconds > 0)
        co_await Seconds(_line.DelaySeconds / 2);
    if (_line.IsDown)
        throw TransportError("The server can't be reached");
}

Task<HttpReply> MemoryTransport::Send(HttpRequest request) {
    co_await Travel();
    const HttpReply reply = _line.Deliver(request);
    co_await NextFrame();
    co_await Travel();
    co_return reply;
}

}
