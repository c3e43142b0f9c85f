#pragma once

#include "backend/IHttpTransport.hpp"
#include "backend/ISocketTransport.hpp"
#include "engine/base/Event.hpp"
#include "engine/base/Object.hpp"
#include "gameserver/GameServer.hpp"

#include <chrono>
#include <functional>
#include <map>
#include <vector>

namespace BackEnd {

// The line between the game and a server in the same program, for virtual time. It can be slow, torn or
// answered with refusals, and it remembers the calls. It outlives restarts of the game.
class ServerLine {
public:
    explicit ServerLine(GameServers::GameServer& server) : Server(server) {}

    GameServers::GameServer& Server;
    // Half of it passes before the server has the request, half before the game has the answer. An outage at
    // either moment tears the call there.
    double DelaySeconds = 0;
    bool IsDown = false;
    // What the server has worked so far. On a phone this is no part of the game's frames.
    std::chrono::duration<double> ServerWork{};

    // The server does what the next so many requests ask, but the game never hears of it.
    void LoseAnswers(int count) { _answersToLose = count; }
    // The next so many answers arrive as something else.
    using Noise = std::function<std::string(const std::string& answer)>;
    void Garble(int count, Noise noise) {
        _answersToGarble = count;
        _noise = std::move(noise);
    }
    // The next so many requests arrive twice.
    void Double(int count) { _requestsToDouble = count; }
    // The next calls of this function are answered with a failure instead of being run: in the function's own
    // words, or with an HTTP status such as 400. Those that name no function are called as by TakeCalls.
    void Refuse(const std::string& function, int count, int status = 200) {
        _refusals[function] = {count, status};
    }
    // The calls that reached the server since the last time that somebody asked: "update_wallet {...}", or
    // "GET /v2/account" for those that name no function.
    std::vector<std::string> TakeCalls();
    void ForgetCalls() { _calls.clear(); }

    // Raised when the server has worked a request, also when its answer gets lost.
    engine::Event<const GameServers::HttpRequest&> Worked;

    // None when the answer gets lost.
    std::optional<GameServers::HttpReply> Deliver(const GameServers::HttpRequest& request);

private:
    struct Refusal {
        int Count = 0;
        int Status = 200;
    };
    GameServers::HttpReply Handle(const GameServers::HttpRequest& request);
    std::optional<GameServers::HttpReply> RefusalOf(const std::string& call);

    int _answersToLose = 0;
    int _answersToGarble = 0;
    int _requestsToDouble = 0;
    Noise _noise;
    std::map<std::string, Refusal> _refusals;
    std::vector<std::pair<std::string, std::string>> _calls; // with the bodies of those that name a function
};

class MemoryTransport final : public engine::Object, public IHttpTransport, public ISocketTransport {
public:
    explicit MemoryTransport(ServerLine* line) : _line(*line) {}
    engine::Task<GameServers::HttpReply> Send(GameServers::HttpRequest request) override;
    std::shared_ptr<GameServers::Mailbox> OpenSocket(const std::string& loginToken) override;

private:
    engine::Task<> Carry(std::shared_ptr<GameServers::Mailbox> sent,
                         std::weak_ptr<GameServers::Mailbox> arrived);

    ServerLine& _line;
};

}
