/*
 * Passes each request down the line and notes in the book what the server answered to wallet
 * changes. Send tells single updates from batches by the end of the path, WriteBatch takes a batch
 * apart, and both ways end in Write. The caller gets the reply unchanged, after the book is
 * written.
 */
#include "tools/simulator/run/BookkeepingTransport.hpp"

#include "backend/ServerRecords.hpp"
#include "engine/reflection/Json.hpp"

namespace Tools {

using namespace engine;

namespace {

// What a function takes or answers is JSON inside of a JSON text.
std::string Asked(const std::string& body) { return ParseJson(body).get<std::string>(); }
std::string Answered(const std::string& body) { return ParseJson(body)["payload"].get<std::string>(); }

}

Task<GameServers::HttpReply> BookkeepingTransport::Send(GameServers::HttpRequest request) {
    // Copied first, because the request is moved into the line and these are needed after the
    // answer.
    const std::string path = request.Path, body = request.Body, id = request.Headers["x-call-id"];
    const GameServers::HttpReply reply = co_await _line->Send(std::move(request));
    if (reply.Status != 200)
        co_return reply; // perhaps the player has to log in anew first
    if (path.ends_with("/update_wallet"))
        Write(id, Asked(body), Answered(reply.Body));
    else if (path.ends_with("/batch_update"))
        WriteBatch(id, Asked(body), Answered(reply.Body));
    co_return reply;
}

void BookkeepingTransport::WriteBatch(const std::string& id, const std::string& requests,
                                      const std::string& reply) {
    const Json calls = ParseJson(requests);
    const auto answer = FromJsonText<BackEnd::BatchUpdateResult>(reply);
    // Results and calls are matched by place. The third result of call "a" is booked as "a/2";
    // under the bare id, a batch's second wallet update would pass for a repeated one.
    for (std::size_t place = 0; place < answer.ResultData.size(); ++place)
        if (answer.ResultData[place].RPCName.starts_with(BackEnd::RpcName::UpdateWallet) &&
            answer.ResultData[place].IsSucceeded)
            Write(id + "/" + std::to_string(place), calls[place]["RPCPayload"].get<std::string>(),
                  answer.ResultData[place].RPCResult);
}

void BookkeepingTransport::Write(const std::string& id, const std::string& request,
                                 const std::string& reply) {
    const Json changes = ParseJson(request);
    const bool isSucceeded = ParseJson(reply)["IsSucceeded"].get<bool>();
    // IsNew is asked for successes alone: a refusal doesn't use up the id, so the same call still
    // counts when it succeeds later.
    if (isSucceeded && !_book.IsNew(id))
        return; // asked for again
    const std::string reason = changes["metadata"].items().begin().key();
    for (const auto& [currency, amount] : changes["changeset"].items()) {
        const std::int64_t change = amount.get<std::int64_t>();
        PurseBook::Entry& entry = _book.Entries[{currency, reason}];
        if (!isSucceeded)
            entry.Refused += change;
        else {
            entry.Amount += change;
            ++entry.Count;
        }
    }
}

}
