#pragma once

#include "engine/time/DateTime.hpp"
#include "gameserver/Calendar.hpp"
#include "gameserver/HttpMessages.hpp"
#include "gameserver/Mailbox.hpp"
#include "gameserver/PlayerFile.hpp"

#include <functional>
#include <memory>
#include <mutex>

namespace GameServers {

struct GameServerSettings {
    // In memory when it is empty.
    std::filesystem::path DataFile;
    std::filesystem::path TablesFolder;
    // What comes back every week and month; nothing without one.
    std::filesystem::path CalendarFolder;
    std::string ServerKey;
    // A device that has forgotten who it is still finds its player, and no save of his is too large.
    bool IsForOnePlayer = false;
    std::function<engine::DateTime()> Clock;  // UTC without one
    std::function<engine::TimeSpan()> Offset; // how far that clock is ahead of UTC
};

// A small game server for one machine. It speaks the same interface as the large one, so the game can't tell
// them apart: device login, account, stored objects, wallet and the functions that the game calls. Each call
// is one transaction, and a call that is sent again gets its first answer. A claim, which the game names by
// itself, is paid once for ever.
class GameServer {
public:
    explicit GameServer(GameServerSettings settings);

    // Any thread may call it; calls are answered one after the other.
    HttpReply Handle(const HttpRequest& request);

    // What the server tells a player by itself, for his socket. It has ended without a valid login.
    std::shared_ptr<Mailbox> MailboxOf(const std::string& loginToken);

    // For tests and the driver, past all logins: the player who logged in last.
    void Notify(int code, const std::string& content);
    std::optional<std::string> StoredObject(const std::string& collection, const std::string& key);
    void StoreObject(const std::string& collection, const std::string& key, const std::string& json);
    std::int64_t Balance(const std::string& walletKey);
    void SetBalance(const std::string& walletKey, std::int64_t balance);

    // Balance tables for the games that start from now on: a whole one as comma-separated text, or single
    // rows, which take the place of those with the same first cell. In the calendars both take the place of
    // what would come back by itself.
    void SetTable(const std::string& name, const std::string& csv);
    void SetRow(const std::string& name, const std::string& csv);
    std::string TableText(const std::string& name);

    // The game's largest, a tournament of a hundred players, has 74 KB.
    static constexpr std::size_t LargestBody = 256 * 1024;

private:
    HttpReply HandleWhole(const HttpRequest& request);
    HttpReply Route(const HttpRequest& request);
    HttpReply Login(const HttpRequest& request);
    HttpReply ReadAccount(const std::string& user);
    HttpReply ChangeAccount(const std::string& user, const HttpRequest& request);
    HttpReply DeleteObjects(const std::string& user, const HttpRequest& request);
    HttpReply CallFunction(const std::string& user, const std::string& name, const HttpRequest& request);
    std::string AnswerPaidClaim(const std::string& user, const std::string& payload);
    std::string WithBalancesOfNow(const std::string& user, const std::string& reply);
    std::string UserOfToken(const HttpRequest& request);
    std::string LatestUser();
    const std::shared_ptr<Mailbox>& MailboxOfUser(const std::string& user);

    // A call that is sent again, since its answer got lost, must not change anything twice.
    enum class Repetition { RunsAgain, GetsFirstAnswer, GetsBalancesOfNow };
    struct Function {
        std::string (GameServer::*Run)(const std::string& user, const std::string& payload);
        Repetition OnRepetition;
    };
    static const Function& FunctionOf(const std::string& name);

    // The functions: payload in, reply out.
    std::string ReadObject(const std::string& user, const std::string& payload);
    std::string WriteObject(const std::string& user, const std::string& payload);
    std::string UpdateWallet(const std::string& user, const std::string& payload);
    std::string UpdateBatch(const std::string& user, const std::string& payload);
    bool ChangeBuilding(const std::string& user, const std::string& payload);
    std::string SendBalance(const std::string& user, const std::string& payload);
    std::string SendTime(const std::string& user, const std::string& payload);
    std::string DeleteAccount(const std::string& user, const std::string& payload);
    engine::DateTime Now() const;
    Tables& ChangeableTables();
    Tables TablesOfNow();

    const GameServerSettings _settings;
    std::mutex _mutex;
    PlayerFile _players;
    std::map<std::string, std::shared_ptr<Mailbox>> _mailboxes; // by player
    std::optional<Tables> _tables;
    Calendar _calendar;
};

}
