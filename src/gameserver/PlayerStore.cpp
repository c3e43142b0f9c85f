#include "gameserver/PlayerStore.hpp"

#include <array>

namespace GameServers {

namespace {

constexpr const char* tables = R"(
    CREATE TABLE IF NOT EXISTS users (id TEXT PRIMARY KEY, device TEXT UNIQUE NOT NULL, username TEXT NOT NULL,
                                      display_name TEXT NOT NULL DEFAULT '', last_login INTEGER NOT NULL DEFAULT 0);
    DROP TABLE IF EXISTS sessions;
    CREATE TABLE IF NOT EXISTS logins (token TEXT PRIMARY KEY, ends INTEGER NOT NULL,
                                       user TEXT NOT NULL REFERENCES users(id) ON DELETE CASCADE);
    CREATE TABLE IF NOT EXISTS objects (user TEXT NOT NULL REFERENCES users(id) ON DELETE CASCADE,
                                        collection TEXT NOT NULL, key TEXT NOT NULL, value TEXT NOT NULL,
                                        PRIMARY KEY (user, collection, key));
    CREATE TABLE IF NOT EXISTS wallets (user TEXT NOT NULL REFERENCES users(id) ON DELETE CASCADE,
                                        key TEXT NOT NULL, balance INTEGER NOT NULL, PRIMARY KEY (user, key));
    CREATE TABLE IF NOT EXISTS answers (user TEXT NOT NULL REFERENCES users(id) ON DELETE CASCADE,
                                        call TEXT NOT NULL, reply TEXT NOT NULL, place INTEGER PRIMARY KEY,
                                        UNIQUE (user, call));
    CREATE TABLE IF NOT EXISTS claims (user TEXT NOT NULL REFERENCES users(id) ON DELETE CASCADE,
                                       claim TEXT NOT NULL, PRIMARY KEY (user, claim)) WITHOUT ROWID;
    CREATE INDEX IF NOT EXISTS latest_users ON users (last_login);
    CREATE INDEX IF NOT EXISTS ending_logins ON logins (ends);
)";
constexpr int tableCount = 6;

struct SealedTable {
    std::string Name;
    std::string Sealed; // the columns
};

// All but the logins, of which a damaged one is only renewed.
const std::array<SealedTable, 5> sealedTables{{
    {"users", "id, device, username, display_name, last_login"},
    {"objects", "user, collection, key, value"},
    {"wallets", "user, key, balance"},
    {"answers", "user, call, reply"},
    {"claims", "user, claim"},
}};

constexpr std::int64_t loginSeconds = 3600;

// A game's saves stay below 300 KB. Its claims add about as much each year.
constexpr std::int64_t largestStore = 16 * 1024 * 1024;
constexpr std::size_t untilNextCount = 1024 * 1024;

std::optional<std::string> FirstText(Statement& statement) {
    return statement.Next() ? std::optional(statement.Text(0)) : std::nullopt;
}

}

PlayerStore::PlayerStore(const std::filesystem::path& file) : _database(file) {
    _database.Execute(tables);
    AddSeals();
}

// To the tables of a file from before there were any.
void PlayerStore::AddSeals() {
    for (const auto& [name, columns] : sealedTables) {
        auto seal = _database.Prepare("SELECT 1 FROM pragma_table_info('" + name + "') WHERE name = 'seal'");
        if (seal.Next())
            continue;
        _database.Execute(("ALTER TABLE " + name + " ADD COLUMN seal INTEGER").c_str());
        _database.Execute(("UPDATE " + name + " SET seal = seal(" + columns + ")").c_str());
    }
}

void PlayerStore::CheckSoundness() {
    _database.CheckSoundness();
    auto count = _database.Prepare("SELECT count(*) FROM sqlite_schema WHERE type = 'table'");
    count.Run();
    if (count.Number(0) != tableCount)
        throw DamagedError("The server's data has tables that nobody made");
    for (const auto& [name, columns] : sealedTables)
        if (_database.Prepare("SELECT 1 FROM " + name + " WHERE seal IS NOT seal(" + columns + ")").Next())
            throw DamagedError("The server's data was changed in the table " + name);
}

std::string PlayerStore::NextCopy() {
    _database.SetVersion(Generation() + 1);
    _database.Gather();
    return _database.Content();
}

void PlayerStore::SealUser(const std::string& user) {
    _database
        .Prepare("UPDATE users SET seal = seal(id, device, username, display_name, last_login) WHERE id = ?")
        .Bind(user)
        .Run();
}

void PlayerStore::AddUser(const std::string& user, const std::string& device, const std::string& userName) {
    _database.Prepare("INSERT INTO users (id, device, username) VALUES (?, ?, ?)")
        .Bind(user, device, userName)
        .Run();
    SealUser(user);
}

void PlayerStore::DeleteUser(const std::string& user) {
    _database.Prepare("DELETE FROM users WHERE id = ?").Bind(user).Run();
}

std::optional<std::string> PlayerStore::UserOfDevice(const std::string& device) {
    return FirstText(_database.Prepare("SELECT id FROM users WHERE device = ?").Bind(device));
}

void PlayerStore::ChangeDevice(const std::string& user, const std::string& device) {
    _database.Prepare("UPDATE users SET device = ? WHERE id = ?").Bind(device, user).Run();
    SealUser(user);
}

void PlayerStore::AddLogin(const std::string& user, const std::string& token, engine::DateTime now) {
    const auto seconds = std::int64_t(now.UnixSeconds());
    _database.Prepare("UPDATE users SET last_login = (SELECT max(last_login) + 1 FROM users) WHERE id = ?")
        .Bind(user)
        .Run();
    SealUser(user);
    _database.Prepare("DELETE FROM logins WHERE ends <= ?").Bind(seconds).Run();
    _database.Prepare("INSERT INTO logins (token, user, ends) VALUES (?, ?, ?)")
        .Bind(token, user, seconds + loginSeconds)
        .Run();
}

std::optional<std::string> PlayerStore::UserOfToken(const std::string& token, engine::DateTime now) {
    return FirstText(_database.Prepare("SELECT user FROM logins WHERE token = ? AND ends > ?")
                         .Bind(token, std::int64_t(now.UnixSeconds())));
}

std::optional<std::string> PlayerStore::LatestUser() {
    auto user = _database.Prepare("SELECT id FROM users ORDER BY last_login DESC LIMIT 1");
    return FirstText(user);
}

PlayerAccount PlayerStore::AccountOf(const std::string& user) {
    auto row = _database.Prepare("SELECT username, display_name FROM users WHERE id = ?");
    row.Bind(user).Run();
    return {row.Text(0), row.Text(1)};
}

void PlayerStore::ChangeAccount(const std::string& user, const PlayerAccount& account) {
    _database.Prepare("UPDATE users SET username = ?, display_name = ? WHERE id = ?")
        .Bind(account.UserName, account.DisplayName, user)
        .Run();
    SealUser(user);
}

std::optional<std::string> PlayerStore::ObjectOf(const std::string& user, const std::string& collection,
                                                 const std::string& key) {
    return FirstText(
        _database.Prepare("SELECT value FROM objects WHERE user = ? AND collection = ? AND key = ?")
            .Bind(user, collection, key));
}

void PlayerStore::SetObject(const std::string& user, const std::string& collection, const std::string& key,
                            const std::string& json) {
    _database
        .Prepare("INSERT INTO objects (user, collection, key, value, seal) "
                 "VALUES (?1, ?2, ?3, ?4, seal(?1, ?2, ?3, ?4)) "
                 "ON CONFLICT DO UPDATE SET value = excluded.value, seal = excluded.seal")
        .Bind(user, collection, key, json)
        .Run();
}

void PlayerStore::DeleteObject(const std::string& user, const std::string& collection,
                               const std::string& key) {
    _database.Prepare("DELETE FROM objects WHERE user = ? AND collection = ? AND key = ?")
        .Bind(user, collection, key)
        .Run();
}

std::map<std::string, std::int64_t> PlayerStore::WalletOf(const std::string& user) {
    auto row = _database.Prepare("SELECT key, balance FROM wallets WHERE user = ?");
    row.Bind(user);
    std::map<std::string, std::int64_t> wallet;
    while (row.Next())
        wallet[row.Text(0)] = row.Number(1);
    return wallet;
}

std::int64_t PlayerStore::BalanceOf(const std::string& user, const std::string& walletKey) {
    auto row = _database.Prepare("SELECT balance FROM wallets WHERE user = ? AND key = ?");
    row.Bind(user, walletKey);
    return row.Next() ? row.Number(0) : 0;
}

bool PlayerStore::HasBalance(const std::string& user, const std::string& walletKey) {
    return _database.Prepare("SELECT 1 FROM wallets WHERE user = ? AND key = ?").Bind(user, walletKey).Next();
}

void PlayerStore::SetBalance(const std::string& user, const std::string& walletKey, std::int64_t balance) {
    _database
        .Prepare("INSERT INTO wallets (user, key, balance, seal) VALUES (?1, ?2, ?3, seal(?1, ?2, ?3)) "
                 "ON CONFLICT DO UPDATE SET balance = excluded.balance, seal = excluded.seal")
        .Bind(user, walletKey, balance)
        .Run();
}

std::optional<std::string> PlayerStore::AnswerTo(const std::string& user, const std::string& call) {
    return FirstText(
        _database.Prepare("SELECT reply FROM answers WHERE user = ? AND call = ?").Bind(user, call));
}

void PlayerStore::RememberAnswer(const std::string& user, const std::string& call, const std::string& reply) {
    _database.Prepare("INSERT INTO answers (user, call, reply, seal) VALUES (?1, ?2, ?3, seal(?1, ?2, ?3))")
        .Bind(user, call, reply)
        .Run();
    // A game sends its calls one after the other, so only its latest ones can come again by themselves. The
    // older ones go in bundles, which is quicker.
    if (++_newAnswers[user] < 100)
        return;
    _newAnswers.erase(user);
    _database
        .Prepare(
            "DELETE FROM answers WHERE user = ?1 AND place <= (SELECT place FROM answers WHERE user = ?1 "
            "ORDER BY place DESC LIMIT 1 OFFSET 500)")
        .Bind(user)
        .Run();
}

bool PlayerStore::IsClaimed(const std::string& user, const std::string& claim) {
    return _database.Prepare("SELECT 1 FROM claims WHERE user = ? AND claim = ?").Bind(user, claim).Next();
}

void PlayerStore::RememberClaim(const std::string& user, const std::string& claim) {
    _database.Prepare("INSERT INTO claims (user, claim, seal) VALUES (?1, ?2, seal(?1, ?2))")
        .Bind(user, claim)
        .Run();
}

bool PlayerStore::HasRoomFor(const std::string& user, std::size_t bytes) {
    std::size_t& sent = _sentSinceCount[user];
    sent += bytes;
    if (sent < untilNextCount)
        return true;
    auto size =
        _database.Prepare("SELECT total(length(row)) FROM ("
                          "SELECT user || collection || key || value AS row FROM objects WHERE user = ?1 "
                          "UNION ALL SELECT user || key FROM wallets WHERE user = ?1 "
                          "UNION ALL SELECT user || call || reply FROM answers WHERE user = ?1 "
                          "UNION ALL SELECT claim FROM claims WHERE user = ?1)");
    size.Bind(user).Run();
    if (size.Number(0) > largestStore)
        return false;
    sent = 0;
    return true;
}

}
