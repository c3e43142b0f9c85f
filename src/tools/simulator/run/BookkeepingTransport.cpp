#include "tools/simulator/run/BookkeepingTransport.hpp"

#include "backend/ServerRecords.hpp"
#include "engine/reflection/Json.hpp"

namespace Tools {

using namespace engine;

Task<GameServers::HttpReply> BookkeepingTransport::Send(GameServers::HttpRequest request) {
    const std::string payload = request.Path.ends_with("/update_wallet") ? request.Body : "";
    const GameServers::HttpReply reply = co_await _line->Send(std::move(request));
    if (!payload.empty())
        Write(payload, reply.Body);
    co_return reply;
}

void BookkeepingTransport::Write(const std::string& request, const std::string& reply) {
    const Json change = ParseJson(ParseJson(request).get<std::string>());
    const auto answer =
        FromJsonText<BackEnd::UpdateWalletDataCallback>(ParseJson(reply)["payload"].get<std::string>());
    const std::string reason = change["metadata"].items().begin().key();
    for (const auto& [currency, amount] : change["changeset"].items()) {
        PurseBook::Entry& entry = _book.Entries[{currency, reason}];
        (answer.IsSucceeded ? entry.Amount : entry.Refused) += amount.get<std::int64_t>();
        entry.Count += answer.IsSucceeded;
    }
}

}
