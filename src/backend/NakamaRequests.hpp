/*
 * Offers the game's wishes as overrides of INakamaRequests and keeps the sending private. The
 * public methods queue a call or a read, and the private ones whose names end in Now do the work
 * when the queue's turn comes. Two things are shared between calls: the last known balances and
 * the batch of reads that is still open.
 */
#pragma once

#include "backend/GameServerClient.hpp"
#include "backend/INakamaService.hpp"
#include "backend/NakamaPoolRequests.hpp"

namespace BackEnd {

// Turns each wish of the game into one call of a server's function.
class NakamaRequests final : public engine::Object, public INakamaRequests {
public:
    engine::Task<> WriteStorageObjects(std::string value, std::string collection, std::string key,
                                       Foundation::Turn turn) override;
    engine::Task<std::optional<std::string>> ReadStorageObjects(std::string collection,
                                                                std::string key) override;
    engine::Task<> DeleteStorageObjects(std::string collection, std::string key) override;
    engine::Task<> DeleteAccount() override;
    engine::Task<UpdateWalletDataCallback> UpdateWallet(std::string key, std::int64_t count,
                                                        Foundation::MetaData metaData) override {
        // With no id of its own, the call takes its name from the metadata or, if that has none,
        // gets a new one.
        return UpdateWallet({{std::move(key), count}}, std::move(metaData), {}, Foundation::Turn::InOrder);
    }
    engine::Task<UpdateWalletDataCallback> UpdateWallet(std::map<std::string, std::int64_t> changes,
                                                        Foundation::MetaData metaData, std::string callId,
                                                        Foundation::Turn turn) override;
    engine::Task<> ChangeNickName(std::string nickName) override;
    std::int64_t GetWallet(const std::string& key) const override;
    engine::Task<BatchUpdateResult> SendBatch(std::string json, Foundation::Turn turn) override;
    // The server's text as it came, not parsed.
    engine::Task<std::string> GetBalanceSheet() override;
    engine::Task<NakamaGetTimeCallback> GetGlobalTime() override;

    // Balances read by a login replace what was known.
    void SetWallet(std::map<std::string, std::int64_t> wallet) { _wallet = std::move(wallet); }

private:
    // What is read at the same time, such as all saves at the start, takes one turn in the queue together.
    struct Question {
        std::string Function;
        std::string Payload;
    };
    struct Answer {
        std::string Text;
        // Taken just before the call itself, by the frame loop's real time, so the wait in the
        // queue doesn't count.
        double AskedAt = 0;
        double CameAt = 0; // the others may take longer
    };
    // One batch of reads; Answers[i] belongs to Questions[i]. The queued closure and each waiting
    // reader share it, because _nextReads lets go of it before the answers come.
    struct Reads {
        std::vector<Question> Questions;
        // Empty until the first sending and filled anew by each repeat.
        std::vector<engine::Task<Answer>> Answers;
        // The batch's single place in the queue; it succeeds once each question is answered or
        // refused for good.
        engine::Task<std::string> Sent;
    };

    const NakamaProfile& Profile() const;
    engine::Task<std::string> CallNow(std::string function, std::string payload, CallName call);
    engine::Task<std::string> WriteNow(std::string object, std::string payload, CallName call);
    engine::Task<Answer> QueueRead(Question question, std::string description);
    engine::Task<Answer> AnswerNow(Question question);
    engine::Task<std::string> SendReads(std::shared_ptr<Reads> reads);
    engine::Task<std::string> DeleteNow(std::string collection, std::string key);
    engine::Task<std::string> Queue(QueuedCall call);
    void TakeBalances(const UpdateWalletDataCallback& callback);

    // As of the last login or wallet reply; a change still in the queue doesn't show here.
    std::map<std::string, std::int64_t> _wallet;
    // The batch that still takes questions, or null when the next read has to open one.
    std::shared_ptr<Reads> _nextReads;
    engine::Inject<INakamaService> _nakamaService;
    engine::Inject<NakamaPoolRequests> _poolRequests;
};

}
