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
    // In memory when the path is empty. Raises DamagedError when the file is no such store any more.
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
    bool HasBalance(const std::string& user, const std::string& walletKey);
    void SetBalance(const std::string& user, const std::string& walletKey, std::int64_t balance);

    // The reply to a call that has been answered lately.
    std::optional<std::string> AnswerTo(const std::string& user, const std::string& call);
    void RememberAnswer(const std::string& user, const std::string& call, const std::string& reply);

    // What was paid by a name that the game can find again after any time.
    bool IsClaimed(const std::string& user, const std::string& claim);
    void RememberClaim(const std::string& user, const std::string& claim);

    // False for a player who keeps far more than any game does and sends so many bytes more. Counting means
    // reading all that he has, so it happens once for each megabyte that he sends.
    bool HasRoomFor(const std::string& user, std::size_t bytes);

    // Reads everything, and raises DamagedError when anything isn't as it was written.
    void CheckSoundness();
    // Counts the copies that were made of this store. The file alone holds the state of the last one.
    int Generation() { return _database.Version(); }
    // The bytes of the next copy.
    std::string NextCopy();
    static std::optional<int> GenerationOf(std::string_view copy) { return Database::VersionIn(copy); }

private:
    void AddSeals();
    void SealUser(const std::string& user);

    Database _database;
    std::map<std::string, int> _newAnswers;             // of each user since his last clean-up
    std::map<std::string, std::size_t> _sentSinceCount; // by each user
};

}
