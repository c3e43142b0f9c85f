#include "backend/MemoryTransport.hpp"

#include "engine/reflection/Json.hpp"
#include "engine/tasks/RealSeconds.hpp"

namespace BackEnd {

using namespace engine;
using namespace GameServers;

namespace {

constexpr std::string_view functions = "/v2/rpc/";

// On one line, however the game has laid it out.
std::string PayloadIn(const std::string& body) {
    if (body.empty())
        return "";
    try {
        const std::string payload = ParseJson(body).get<std::string>();
        return payload.empty() ? "" : " " + ParseJson(payload).dump();
    } catch (const std::exception&) {
        return " " + body;
    }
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

std::optional<HttpReply> ServerLine::RefusalOf(const std::string& call) {
    const auto refusal = _refusals.find(call);
    if (refusal == _refusals.end() || refusal->second.Count == 0)
        return std::nullopt;
    --refusal->second.Count;
    return refusal->second.Status == 200 ? RefusedReply() : ErrorAnswer(refusal->second.Status, "refused");
}

std::vector<std::string> ServerLine::TakeCalls() {
    std::vector<std::string> calls;
    for (const auto& [name, body] : std::exchange(_calls, {}))
        calls.push_back(name + PayloadIn(body));
    return calls;
}

HttpReply ServerLine::Handle(const HttpRequest& request) {
    const auto begin = std::chrono::steady_clock::now();
    if (_requestsToDouble > 0 && _requestsToDouble--)
        Server.Handle(request);
    HttpReply reply = Server.Handle(request);
    ServerWork += std::chrono::steady_clock::now() - begin;
    Worked.Raise(request);
    return reply;
}

std::optional<HttpReply> ServerLine::Deliver(const HttpRequest& request) {
    const bool isFunction = request.Path.starts_with(functions);
    const std::string name =
        isFunction ? request.Path.substr(functions.size()) : request.Method + " " + request.Path;
    _calls.emplace_back(name, isFunction ? request.Body : "");
    const auto refusal = RefusalOf(name);
    HttpReply reply = refusal ? *refusal : Handle(request);
    if (_answersToGarble > 0 && _answersToGarble--)
        reply.Body = _noise(reply.Body);
    return _answersToLose > 0 && _answersToLose-- ? std::nullopt : std::optional(std::move(reply));
}

Task<HttpReply> MemoryTransport::Send(HttpRequest request) {
    if (_line.DelaySeconds > 0)
        co_await RealSeconds(_line.DelaySeconds / 2);
    const auto reply = _line.IsDown ? std::nullopt : _line.Deliver(request);
    co_await RealSeconds(_line.DelaySeconds / 2); // the next frame at the earliest
    if (!reply || _line.IsDown)
        throw TransportError("The server can't be reached");
    co_return *reply;
}

std::shared_ptr<Mailbox> MemoryTransport::OpenSocket(const std::string& loginToken) {
    auto arrived = std::make_shared<Mailbox>();
    Carry(_line.Server.MailboxOf(loginToken), arrived);
    return arrived;
}

Task<> MemoryTransport::Carry(std::shared_ptr<Mailbox> sent, std::weak_ptr<Mailbox> arrived) {
    while (const auto socket = arrived.lock()) {
        if (sent->HasEnded() || _line.IsDown)
            co_return socket->End();
        if (auto message = sent->Take())
            socket->Put(std::move(*message));
        co_await NextFrame();
    }
}

}
