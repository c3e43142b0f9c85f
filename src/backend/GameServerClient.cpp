#include "backend/GameServerClient.hpp"

#include "engine/reflection/Json.hpp"
#include "engine/tasks/RealSeconds.hpp"

namespace BackEnd {

using namespace engine;
using namespace GameServers;

namespace {

// None when the answer isn't the game server's own: a proxy or a hotel's login page answers too.
std::optional<std::string> MessageIn(const HttpReply& reply) {
    const Json json = Json::parse(reply.Body, nullptr, false);
    const bool isServers = json.is_object() && json.contains("message") && json["message"].is_string();
    return isServers ? std::optional(json["message"].get<std::string>()) : std::nullopt;
}

// A function's answer is JSON in a text of its own. What the line has cut or changed is no answer.
bool IsWhole(const std::string& body) {
    const Json json = Json::parse(body, nullptr, false);
    if (!json.is_object())
        return false;
    const auto payload = json.find("payload");
    return payload == json.end() || (payload->is_string() && Json::accept(payload->get<std::string>()));
}

}

bool ServerError::CanSucceedLater() const {
    constexpr int timedOut = 408, tooManyRequests = 429;
    return Status >= 500 || Status == LoginExpired || Status == timedOut || Status == tooManyRequests;
}

Task<std::string> GameServerClient::Call(HttpRequest request) {
    for (int attempt = 1;; ++attempt) {
        try {
            const HttpReply reply = co_await _transport.Send(request);
            if (reply.Status < 500 || attempt == Attempts)
                co_return Checked(reply);
        } catch (const TransportError&) {
            if (attempt == Attempts)
                throw;
        }
        co_await RealSeconds(FirstRetrySeconds * (1 << (attempt - 1)));
    }
}

std::string GameServerClient::Checked(const HttpReply& reply) {
    if (reply.Status == 200) {
        if (!IsWhole(reply.Body))
            throw TransportError("The server's answer can't be read");
        return reply.Body;
    }
    if (const auto message = MessageIn(reply))
        throw ServerError(reply.Status, *message);
    throw TransportError("Something else than the server answered with status " +
                         std::to_string(reply.Status));
}

Task<std::string> GameServerClient::CallLoggedIn(Session session, std::string method, std::string path,
                                                 std::string body, CallName call) {
    if (!_latest.Token.empty())
        session = _latest; // the caller may have kept his from before a renewal
    if (FrameLoop::Current().RealTime() - _loggedInAt > SecondsOfALogin)
        session = co_await Renewed(session); // to be refused would take another way to the server and back
    for (bool isRenewed = false;; isRenewed = true) {
        HttpRequest request{.Method = method,
                            .Path = path,
                            .Headers = {{"authorization", "Bearer " + session.Token}},
                            .Body = body};
        if (!call.Id.empty())
            request.Headers["x-call-id"] = call.Id;
        if (call.IsClaim)
            request.Headers["x-call-is-claim"] = "true";
        try {
            co_return co_await Call(std::move(request));
        } catch (const ServerError& error) {
            if (error.Status != ServerError::LoginExpired || isRenewed)
                throw;
        }
        session = co_await Renewed(session);
    }
}

Task<Session> GameServerClient::Renewed(Session expired) {
    if (_latest.Token != expired.Token)
        co_return _latest;
    if (_renewal.IsFinished())
        _renewal = AuthenticateDevice(_deviceId);
    co_return co_await _renewal;
}

Task<Session> GameServerClient::AuthenticateDevice(std::string deviceId) {
    HttpRequest request{.Method = "POST",
                        .Path = "/v2/account/authenticate/device",
                        .Query = {{"create", "true"}},
                        .Headers = {{"authorization", BasicAuthorization(_serverKey)}},
                        .Body = Json{{"id", deviceId}}.dump()};
    const Json answer = ParseJson(co_await Call(std::move(request)));
    _deviceId = std::move(deviceId);
    _latest = {answer.value("token", "")};
    _loggedInAt = FrameLoop::Current().RealTime();
    co_return _latest;
}

Task<AccountRecord> GameServerClient::GetAccount(Session session) {
    const Json account = ParseJson(co_await CallLoggedIn(session, "GET", "/v2/account"));
    const Json user = account.value("user", Json::object());
    AccountRecord record{user.value("id", ""), user.value("username", ""), user.value("display_name", "")};
    for (const auto& [key, balance] : ParseJson(account.value("wallet", "{}")).items())
        record.Wallet[key] = balance.get<std::int64_t>();
    co_return record;
}

Task<> GameServerClient::UpdateAccount(Session session, std::string userName, std::string displayName) {
    Json changes = Json::object();
    if (!userName.empty())
        changes["username"] = userName;
    if (!displayName.empty())
        changes["display_name"] = displayName;
    co_await CallLoggedIn(session, "PUT", "/v2/account", changes.dump());
}

Task<std::string> GameServerClient::Rpc(Session session, std::string id, std::string payload, CallName call) {
    const std::string answer =
        co_await CallLoggedIn(session, "POST", "/v2/rpc/" + id, Json(payload).dump(), std::move(call));
    co_return ParseJson(answer).value("payload", "");
}

Task<> GameServerClient::DeleteStorageObject(Session session, std::string collection, std::string key) {
    const Json body{{"object_ids", Json::array({{{"collection", collection}, {"key", key}}})}};
    co_await CallLoggedIn(session, "PUT", "/v2/storage/delete", body.dump());
}

}
