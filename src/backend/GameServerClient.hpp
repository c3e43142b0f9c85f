#pragma once

#include "backend/IHttpTransport.hpp"
#include "backend/ServerRecords.hpp"

namespace BackEnd {

// The server understood a request and said no.
class ServerError : public std::runtime_error {
public:
    ServerError(int status, const std::string& message) : std::runtime_error(message), Status(status) {}
    // False for what the server will refuse in the same way for ever.
    bool CanSucceedLater() const;
    const int Status;
    static constexpr int LoginExpired = 401, CantBeKept = 507;
};

// Tells a call from all others: the server makes it once, however often it arrives.
struct CallName {
    std::string Id; // none for a call that may run again
    // What the player is owed by this name. The game may ask for it again after months, and the server never
    // forgets that it was paid; of the passing calls it remembers the latest.
    bool IsClaim = false;
};

// The calls that every game server of this kind offers. A login that has expired is renewed on the way, for
// whoever makes the call.
class GameServerClient {
public:
    GameServerClient(IHttpTransport& transport, std::string serverKey)
        : _transport(transport),
          _serverKey(std::move(serverKey)) {}

    // A device without an account gets one.
    engine::Task<Session> AuthenticateDevice(std::string deviceId);
    engine::Task<AccountRecord> GetAccount(Session session);
    // What is empty stays as it is.
    engine::Task<> UpdateAccount(Session session, std::string userName, std::string displayName);
    // Runs one of the server's functions with a text and gives its answer.
    engine::Task<std::string> Rpc(Session session, std::string id, std::string payload, CallName call = {});
    engine::Task<> DeleteStorageObject(Session session, std::string collection, std::string key);

private:
    // A call that got lost, or whose answer can't be read, is sent again by itself, a few times, after
    // growing pauses.
    static constexpr int Attempts = 3;
    static constexpr double FirstRetrySeconds = 0.5;
    static constexpr double SecondsOfALogin = 55 * 60; // servers end it after an hour

    engine::Task<std::string> CallLoggedIn(Session session, std::string method, std::string path,
                                           std::string body = {}, CallName call = {});
    engine::Task<Session> Renewed(Session expired);
    engine::Task<std::string> Call(GameServers::HttpRequest request);
    static std::string Checked(const GameServers::HttpReply& reply);

    IHttpTransport& _transport;
    std::string _serverKey;
    std::string _deviceId;
    Session _latest;
    double _loggedInAt = 0; // by the frame loop's real time
    engine::Task<Session> _renewal;
};

}
