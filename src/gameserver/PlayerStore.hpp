#pragma once

#include "engine/time/DateTime.hpp"
#include "gameserver/Database.hpp"

namespace GameServers {

struct PlayerAccount {
    std::string UserName;
    std::string DisplayName;
};

// Keeps what the server knows of its players. Each is named by the id of his account.
class PlayerStore {
public:
    // In memory when the path is empty.
    explicit PlayerStore(const std::filesystem::path& file);

    // What follows happens together, or not at all.
    Transaction Begin() { return Transaction(_database); }

    void AddUser(const std::string& user, const std::string& device, const std::string& userName);
    void DeleteUser(const std::string& user);
    std::optional<std::string> UserOfDevice(const std::string& device);

    // For the player whose device has another identifier from now on.
    void ChangeDevice(const std::string& user, const std::string& device);

    // It holds for an hour.
    void AddLogin(const std::string& user, const std::string& token, engine::DateTime now);
    std::optional<std::string> UserOfToken(const std::string& token, engine::DateTime now);
    // None when nobody has logged in yet.
    std::optional<std::string> LatestUser();

    PlayerAccount AccountOf(const std::string& user);
    void ChangeAccount(const std::string& user, const PlayerAccount& account);

    // The object's JSON.
    std::optional<std::string> ObjectOf(const std::string& user, const std::string& collection,
                                        const std::string& key);
    void SetObject(const std::string& user, const std::string& collection, const std::string& key,
                   const std::string& json);
    void DeleteObject(const std::string& user, const std::string& collection, const std::string& key);

    std::map<std::string, std::int64_t> WalletOf(const std::string& user);
    std::int64_t BalanceOf(const std::string& user, const std::string& walletKey);
    void SetBalance(const std::string& user, const std::string& walletKey, std::int64_t balance);

    // The reply to a call that has been answered before.
    std::optional<std::string> AnswerTo(const std::string& user, const std::string& call);
    void RememberAnswer(const std::string& user, const std::string& call, const std::string& reply);

    void CheckSoundness() { _database.CheckSoundness(); }
    std::string Content() { return _database.Content(); }

private:
    Database _database;
    int _answersUntilCleanUp = 0;
};

}
