#pragma once

#include <cstdint>
#include <filesystem>
#include <map>
#include <optional>
#include <stdexcept>
#include <string>
#include <string_view>
#include <vector>

struct sqlite3;
struct sqlite3_stmt;

namespace GameServers {

class Database;

// By their text. Compiling a statement takes longer than running it, so each waits for its next use.
using PreparedStatements = std::multimap<std::string, sqlite3_stmt*, std::less<>>;

// The file holds something else than it should, or can't be read.
class DamagedError : public std::runtime_error {
public:
    using std::runtime_error::runtime_error;
};

// The disk doesn't take what was to be written, perhaps for want of room. What it has is sound.
class NotWrittenError : public std::runtime_error {
public:
    using std::runtime_error::runtime_error;
};

// A prepared statement: values go in by Bind, rows come out by Next.
class Statement {
public:
    Statement(Database& database, std::string_view sql);
    Statement(const Statement&) = delete;
    Statement& operator=(const Statement&) = delete;
    ~Statement();

    template <class... Values>
    Statement& Bind(const Values&... values) {
        int place = 0;
        (BindOne(++place, values), ...);
        return *this;
    }
    // False after the last row.
    bool Next();
    void Run() { Next(); }
    std::string Text(int column) const;
    std::int64_t Number(int column) const;

private:
    void BindOne(int place, std::string_view text);
    void BindOne(int place, std::int64_t number);

    Database& _database;
    PreparedStatements::node_type _prepared;
    sqlite3_stmt* _statement;
};

// One file that survives a kill at any moment: what was committed stays, what was not leaves no trace. Only
// its owner can read it, since it holds logins, and only one program at a time.
//
// In SQL, seal(a, b) is a checksum of the values. SQLite itself doesn't notice when a text or a number was
// changed on the disk, so a row that must be right keeps its seal.
class Database {
public:
    // In memory when the path is empty.
    explicit Database(const std::filesystem::path& file);
    Database(const Database&) = delete;
    Database& operator=(const Database&) = delete;
    ~Database();

    Statement Prepare(std::string_view sql) { return Statement(*this, sql); }
    void Execute(const char* sql);
    // Raises DamagedError when the file's order is broken, wherever it is.
    void CheckSoundness();
    // Moves all that was committed into the file itself, so that it can do without the one beside it.
    void Gather();
    // The bytes of a file with all that was committed.
    std::string Content();

    // A number of its owner's, which a file's Content begins with too.
    int Version();
    void SetVersion(int version);
    // None for what is no such content.
    static std::optional<int> VersionIn(std::string_view content);

private:
    friend class Statement;
    void Close();

    sqlite3* _database = nullptr;
    PreparedStatements _idleStatements;
};

// Everything until Commit happens together or not at all.
class Transaction {
public:
    explicit Transaction(Database& database) : _database(database) {
        _database.Prepare("BEGIN IMMEDIATE").Run();
    }
    Transaction(const Transaction&) = delete;
    Transaction& operator=(const Transaction&) = delete;
    ~Transaction();
    void Commit();

private:
    Database& _database;
    bool _isOpen = true;
};

}
