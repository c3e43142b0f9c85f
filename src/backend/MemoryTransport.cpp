#include "backend/MemoryTransport.hpp"

#include "engine/reflection/Json.hpp"
#include "engine/tasks/FrameLoop.hpp"

namespace BackEnd {

using namespace engine;
using namespace GameServers;

namespace {

constexpr std::string_view functions = "/v2/rpc/";

// On one line, however the game has laid it out.
std::string PayloadIn(const std::string& body) {
    const Json text = Json::parse(body, nullptr, false);
    if (!text.is_string() || text.get_ref<const std::string&>().empty())
        return "";
    const Json payload = Json::parse(text.get_ref<const std::string&>(), nullptr, false);
    return " " + (payload.is_discarded() ? text.get<std::string>() : payload.dump());
}

// Fits the answers of all functions: each reads the spelling that it knows.
HttpReply RefusedReply() {
    const Json answer{{"isSucceeded", false},
                      {"resultDescription", "refused"},
                      {"IsSucceeded", false},
                      {"ResultDescription", "refused"}};
    return {200, Json{{"payload", answer.dump()}}.dump()};
}

}

bool ServerLine::IsRefused(const std::string& function) {
    const auto refusal = _refusals.find(function);
    return refusal != _refusals.end() && refusal->second > 0 && refusal->second--;
}

std::optional<HttpReply> ServerLine::Deliver(const HttpRequest& request) {
    HttpReply reply;
    if (request.Path.starts_with(functions)) {
        const std::string function = request.Path.substr(functions.size());
        _calls.push_back(function + PayloadIn(request.Body));
        reply = IsRefused(function) ? RefusedReply() : Server.Handle(request);
    } else {
        _calls.push_back(request.Method + " " + request.Path);
        reply = Server.Handle(request);
    }
    return _answersToLose > 0 && _answersToLose-- ? std::nullopt : std::optional(std::move(reply));
}

Task<HttpReply> MemoryTransport::Send(HttpRequest request) {
    if (_line.DelaySeconds > 0)
        co_await Seconds(_line.DelaySeconds / 2);
    const auto reply = _line.IsDown ? std::nullopt : _line.Deliver(request);
    co_await Seconds(_line.DelaySeconds / 2); // the next frame at the earliest
    if (!reply || _line.IsDown)
        throw TransportError("The server can't be reached");
    co_return *reply;
}

}
