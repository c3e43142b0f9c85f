/*
 * Turns reads, saves, deletions and wallet changes into calls of the server's functions. A queued
 * call fixes its payload when the game asks but looks up the login at each sending, so the queue
 * can repeat it after a new login. Reads asked for close together share one place in the queue,
 * until they are sent or another kind of call is queued behind them. Balances found in replies are
 * kept for GetWallet. Deleting the account and changing the nickname go past the queue.
 */
#include "backend/NakamaRequests.hpp"

#include "backend/StoragePayload.hpp"
#include "backend/UpdateWalletData.hpp"
#include "builds/BuildInfoConfig.hpp"
#include "engine/reflection/Json.hpp"
#include "engine/tasks/RealSeconds.hpp"
#include "logging/Log.hpp"

#include <random>

namespace BackEnd {

using namespace engine;
using Foundation::Turn;

namespace {

// How the server describes that nothing is stored; anything else is a failure of its own.
constexpr const char* absentObject = "absent";

constexpr int writeAttempts = 5;
constexpr double secondsBetweenAttempts = 0.2;
constexpr double longestWay = 60; // seconds: a time that came later is old, since the phone has slept

// Tells one queued call from all others, on this device and on those before it.
CallName NewCallName() {
    // Drawn once per run of the program, because the counter below starts at 1 again with each run
    // and would repeat the names of the last one.
    static const std::string run = [] {
        std::random_device device;
        return fmt::format("{:08x}{:08x}", device(), device());
    }();
    static std::uint64_t count = 0;
    return {run + "-" + std::to_string(++count)};
}

}

const NakamaProfile& NakamaRequests::Profile() const {
    const NakamaProfile& profile = _nakamaService->Profile();
    // Client stays null until a first login has stored its profile.
    if (!profile.Client)
        throw TransportError("The game has not logged in yet");
    return profile;
}

Task<std::string> NakamaRequests::CallNow(std::string function, std::string payload, CallName call) {
    const NakamaProfile& profile = Profile();
    const std::string answer =
        co_await profile.Client->Rpc(profile.Session, function, payload, std::move(call));
    // An empty answer counts as a failure of the connection, not as a result. DeleteAccount and
    // DeleteNow don't come through here, so this rule doesn't touch them.
    if (answer.empty())
        throw TransportError("The server's answer to " + function + " is empty");
    co_return answer;
}

// What a call sends is made when the call is made; the login is the one at hand when it is sent.
Task<std::string> NakamaRequests::Queue(QueuedCall call) {
    // The open batch keeps its place and its readers; a read asked for from now on opens a new
    // batch, added after this call.
    _nextReads = nullptr; // what is read after this call may depend on it
    return _poolRequests->Add(std::move(call));
}

Task<> NakamaRequests::WriteStorageObjects(std::string value, std::string collection, std::string key,
                                           Turn turn) {
    const std::string payload = StoragePayload(collection, key, value);
    const std::string object = fmt::format("Collection: {} Key: {}", collection, key);
    // The call's name is made once, while the closure is built, so each repeat by WriteNow or by
    // the queue carries the same name. Record lets a later save of the same collection and key
    // replace this one.
    co_await Queue(
        {.Send = [this, object, payload, call = NewCallName()] { return WriteNow(object, payload, call); },
         .Description = collection + " _ " + key + " _ " + payload,
         .Turn = turn,
         .Record = object});
}

// Tries a refused save up to five times under one name. The parameters are taken by value because
// the coroutine runs on after the closure that called it has returned.
Task<std::string> NakamaRequests::WriteNow(std::string object, std::string payload, CallName call) {
    for (int attempt = 1; attempt <= writeAttempts; ++attempt) {
        // Carries the reason out of the handler, since C++ allows no co_await inside a catch block
        // and the pause has to come after it.
        std::string refusal;
        try {
            const auto reply = FromJsonText<StorageSingleWriteCallback>(
                co_await CallNow("storage_single_write", payload, call));
            if (reply.isSucceeded)
                co_return "";
            refusal = reply.resultDescription;
        } catch (const ServerError& error) {
            // Left to the queue, which runs the whole closure again, so the attempts are then
            // counted from 1 once more.
            if (error.CanSucceedLater())
                throw;
            refusal = error.what();
        }
        Log::Network::Error("Attempt to write {}. {} failed. \nResult: {}", payload, object, refusal);
        // The pause grows with each refusal: 0.2, 0.4, 0.6, 0.8 and 1.0 seconds, so a save is
        // given up after 3 seconds of pauses.
        co_await RealSeconds(secondsBetweenAttempts * attempt);
    }
    throw ServerError(ServerError::CantBeKept, "The server doesn't take the save. " + object);
}

// Gives nullopt only when nothing is stored: the server says so, or it succeeds with missing or
// null data. Any other refusal throws, so that a caller can't mistake an unreadable record for an
// absent one.
Task<std::optional<std::string>> NakamaRequests::ReadStorageObjects(std::string collection, std::string key) {
    const auto [text, askedAt, cameAt] =
        co_await QueueRead({"storage_single_read", Json{{"collection", collection}, {"key", key}}.dump(2)},
                           "Read " + collection + " " + key);
    Log::Network::Info("Read callback {}", text);
    const Json reply = ParseJson(text);
    if (!reply.value("isSucceeded", false)) {
        const std::string why = reply.value("resultDescription", "");
        Log::Network::Warn("Cant read Collection: {}, Key: {}. Description: {}", collection, key, why);
        if (why != absentObject)
            throw StorageReadError(collection + " " + key + " could not be read: " + why);
        co_return std::nullopt;
    }
    const auto data = reply.find("resultData");
    // The data is written out as JSON again, without its envelope: a resultData of {"a":1} comes
    // back as {"a":1}, and a stored string keeps its quotes.
    co_return data == reply.end() || data->is_null() ? std::nullopt : std::optional(data->dump());
}

// The first reader opens a batch and queues it; those who follow only add their question. Three
// reads in one frame thus take one place in the queue and get the places 0, 1 and 2 in the batch.
// The log shows the description of the first alone.
Task<NakamaRequests::Answer> NakamaRequests::QueueRead(Question question, std::string description) {
    if (!_nextReads) {
        _nextReads = std::make_shared<Reads>();
        const auto send = [this, reads = _nextReads] { return SendReads(reads); };
        // Even if Add starts sending at once, SendReads waits for the end of the frame, so the
        // question added below still goes along.
        _nextReads->Sent = _poolRequests->Add({send, std::move(description)});
    }
    // A copy of its own, since _nextReads may be cleared or point to a newer batch by the time the
    // answer comes.
    const std::shared_ptr<Reads> reads = _nextReads;
    const std::size_t place = reads->Questions.size();
    reads->Questions.push_back(std::move(question));
    co_await reads->Sent;
    // All answers of the batch are finished by now; this one gives the text or throws the refusal
    // meant for this reader.
    co_return co_await reads->Answers[place];
}

Task<NakamaRequests::Answer> NakamaRequests::AnswerNow(Question question) {
    const double askedAt = FrameLoop::Current().RealTime();
    std::string text = co_await CallNow(question.Function, question.Payload, {});
    co_return Answer{std::move(text), askedAt, FrameLoop::Current().RealTime()};
}

Task<std::string> NakamaRequests::SendReads(std::shared_ptr<Reads> reads) {
    co_await EndOfFrame(); // what else this frame reads comes along
    // A call queued meanwhile may have closed this batch and a later read opened another, which
    // must stay open. The same holds when the queue repeats an old batch.
    if (_nextReads == reads)
        _nextReads = nullptr;
    // A repeat asks every question again, and answers must stand at the same index as their
    // questions.
    reads->Answers.clear();
    for (const Question& question : reads->Questions)
        reads->Answers.push_back(AnswerNow(question));
    std::exception_ptr outage;
    // Each answer is awaited even after a failure, so no call of this round is still under way
    // when the queue repeats the batch. If the second of three reads is refused for good, the
    // batch still succeeds and only the second reader sees the error.
    for (const Task<Answer>& answer : reads->Answers) {
        try {
            co_await answer;
        } catch (const ServerError& error) {
            if (error.CanSucceedLater())
                outage = std::current_exception(); // a refusal is for its reader alone
        } catch (...) {
            outage = std::current_exception();
        }
    }
    if (outage)
        std::rethrow_exception(outage);
    co_return "";
}

Task<> NakamaRequests::DeleteStorageObjects(std::string collection, std::string key) {
    // A later read must not join a batch that stands before this deletion, or it could still find
    // the object. Queue isn't used here, so the batch is closed by hand.
    _nextReads = nullptr;
    co_await _poolRequests->Add(
        {[this, collection, key] { return DeleteNow(collection, key); }, "Delete " + collection + " " + key});
}

Task<std::string> NakamaRequests::DeleteNow(std::string collection, std::string key) {
    const NakamaProfile& profile = Profile();
    co_await profile.Client->DeleteStorageObject(profile.Session, collection, key);
    // Nobody looks at this text; the queue just wants a string from each call.
    co_return "";
}

// Sent once and at once, without waiting for queued saves; a failure goes straight to the caller.
Task<> NakamaRequests::DeleteAccount() {
    const NakamaProfile& profile = Profile();
    co_await profile.Client->Rpc(profile.Session, "delete_account", "");
}

Task<UpdateWalletDataCallback> NakamaRequests::UpdateWallet(std::map<std::string, std::int64_t> changes,
                                                            Foundation::MetaData metaData, std::string callId,
                                                            Turn turn) {
    UpdateWalletData data;
    std::string description = "Update Wallet";
    for (const auto& [key, count] : changes) {
        data.Add(key, count, metaData);
        description += fmt::format(" {} {}", key, count);
    }
    description += fmt::format(" [{}, {}]", metaData.Source, metaData.Detail);
    // The caller's id comes first, then the one in the metadata; only when both are empty is a new
    // name made.
    const std::string claim = callId.empty() ? metaData.CallId : std::move(callId);
    const CallName call = claim.empty() ? NewCallName() : CallName{claim, true};
    UpdateWalletDataCallback reply;
    try {
        reply = FromJsonText<UpdateWalletDataCallback>(co_await Queue(
            {[this, payload = data.ToJson(), call] { return CallNow("update_wallet", payload, call); },
             description, turn}));
    } catch (const ServerError& error) {
        // A refusal becomes a reply with IsSucceeded still false, so callers have to check it.
        // Other errors pass through.
        reply.ResultDescription = error.what();
    }
    TakeBalances(reply);
    co_return reply;
}

// Balances are replaced, not added up, and keys the server doesn't mention stay: with a = 5 and b
// = 2 known, an update of a = 3 leaves a = 3 and b = 2.
void NakamaRequests::TakeBalances(const UpdateWalletDataCallback& callback) {
    if (callback.IsSucceeded && callback.ResultData)
        for (const auto& [key, balance] : callback.ResultData->updated)
            _wallet[key] = balance;
}

Task<> NakamaRequests::ChangeNickName(std::string nickName) {
    const NakamaProfile& profile = Profile();
    co_await profile.Client->UpdateAccount(profile.Session, profile.Account.UserName, nickName);
}

std::int64_t NakamaRequests::GetWallet(const std::string& key) const {
    const auto balance = _wallet.find(key);
    // -1 says that no balance is known for the key, while 0 is a real balance; don't calculate
    // with it unchecked.
    return balance == _wallet.end() ? -1 : balance->second;
}

Task<BatchUpdateResult> NakamaRequests::SendBatch(std::string json, Turn turn) {
    Log::Network::Debug("Batch is ready to send : {}", json);
    BatchUpdateResult reply;
    try {
        reply = FromJsonText<BatchUpdateResult>(co_await Queue(
            {[this, json, call = NewCallName()] { return CallNow("batch_update", json, call); }, "Batch",
             turn}));
    } catch (const ServerError& error) {
        reply.ResultDescription = error.what();
    }
    Log::Network::Debug("Batch request is completed");
    // Each result is judged by itself, whatever the batch as a whole reports. The prefix also
    // matches "update_wallet_in_batch", and of two results for one key the later stays.
    for (const BatchedRPCResult& result : reply.ResultData)
        if (result.IsSucceeded && result.RPCName.starts_with(RpcName::UpdateWallet))
            TakeBalances(FromJsonText<UpdateWalletDataCallback>(result.RPCResult));
    co_return reply;
}

Task<std::string> NakamaRequests::GetBalanceSheet() {
    const std::string payload =
        Json{{"version", Builds::BuildInfoConfig::Instance().BuildAppVersion}}.dump(2);
    Answer reply = co_await QueueRead({"get_config_items_by_version", payload}, "Batch " + payload);
    Log::Network::Info("Requested data is {}", reply.Text);
    co_return std::move(reply.Text);
}

Task<NakamaGetTimeCallback> NakamaRequests::GetGlobalTime() {
    Answer answer;
    do
        answer = co_await QueueRead({"get_current_time", ""}, "Get Global Time");
    while (answer.CameAt - answer.AskedAt > longestWay);
    auto time = FromJsonText<NakamaGetTimeCallback>(answer.Text);
    // Set by hand, as CameAt isn't among the members described for JSON.
    time.CameAt = answer.CameAt;
    co_return time;
}

}
