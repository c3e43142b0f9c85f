#include "backend/GameServerClient.hpp"

#include "engine/reflection/Json.hpp"
#include "engine/tasks/FrameLoop.hpp"

namespace BackEnd {

using namespace engine;
using namespace GameServers;

namespace {

HttpRequest Authorized(const Session& session, std::string method, std::string path, std::string body = {}) {
    return {.Method = std::move(method),
            .Path = std::move(path),
            .Headers = {{"authorization", "Bearer " + session.Token}},
            .Body = std::move(body)};
}

std::string MessageIn(const HttpReply& reply) {
    const Json json = Json::parse(reply.Body, nullptr, false);
    return json.is_object() ? json.value("message", "status " + std::to_string(reply.Status))
                            : "status " + std::to_string(reply.Status);
}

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
        co_await Seconds(FirstRetrySeconds * (1 << (attempt - 1)));
    }
}

std::string GameServerClient::Checked(const HttpReply& reply) {
    if (reply.Status != 200)
        throw ServerError(reply.Status, MessageIn(reply));
    return reply.Body;
}

Task<Session> GameServerClient::AuthenticateDevice(std::string deviceId) {
    HttpRequest request{.Method = "POST",
                        .Path = "/v2/account/authenticate/device",
                        .Query = {{"create", "true"}},
                        .Headers = {{"authorization", BasicAuthorization(_serverKey)}},
                        .Body = Json{{"id", deviceId}}.dump()};
    const Json answer = ParseJson(co_await Call(std::move(request)));
    co_return Session{answer.value("token", "")};
}

Task<AccountRecord> GameServerClient::GetAccount(Session session) {
    const Json account = ParseJson(co_await Call(Authorized(session, "GET", "/v2/account")));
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
    co_await Call(Authorized(session, "PUT", "/v2/account", changes.dump()));
}

Task<std::string> GameServerClient::Rpc(Session session, std::string id, std::string payload,
                                        std::string callId) {
    HttpRequest request = Authorized(session, "POST", "/v2/rpc/" + id, Json(payload).dump());
    if (!callId.empty())
        request.Headers["x-call-id"] = callId;
    co_return ParseJson(co_await Call(std::move(request))).value("payload", "");
}

Task<> GameServerClient::DeleteStorageObject(Session session, std::string collection, std::string key) {
    const Json body{{"object_ids", Json::array({{{"collection", collection}, {"key", key}}})}};
    co_await Call(Authorized(session, "PUT", "/v2/storage/delete", body.dump()));
}

}
