#include "gameserver/Database.hpp"

#include "engine/storage/Checksum.hpp"

#include <sqlite3.h>

#include <algorithm>
#include <array>
#include <fcntl.h>
#include <memory>
#include <sys/stat.h>
#include <unistd.h>

namespace GameServers {

namespace {

// What can't be read is damaged; what can't be written, be it for a quota or a worn card, harms nothing that
// was kept before.
bool IsRefusalToWrite(sqlite3* database, int result) {
    constexpr std::array unreadable{SQLITE_IOERR_READ, SQLITE_IOERR_SHORT_READ, SQLITE_IOERR_DATA,
                                    SQLITE_IOERR_CORRUPTFS};
    constexpr std::array noNewFile{ENOENT, ENOSPC, EDQUOT, EIO, EROFS, EACCES, EMFILE, ENFILE};
    switch (result & 0xFF) {
    case SQLITE_FULL:
    case SQLITE_READONLY:
        return true;
    case SQLITE_IOERR:
        return std::ranges::count(unreadable, result) == 0;
    case SQLITE_CANTOPEN:
        return std::ranges::count(noNewFile, sqlite3_system_errno(database)) > 0;
    default:
        return false;
    }
}

void Check(sqlite3* database, int result) {
    if (result == SQLITE_OK || result == SQLITE_ROW || result == SQLITE_DONE)
        return;
    if (IsRefusalToWrite(database, result))
        throw NotWrittenError(std::string("The disk doesn't take the server's data: ") +
                              sqlite3_errmsg(database));
    const std::string message = std::string("The server's data can't be used: ") + sqlite3_errmsg(database);
    // SQLITE_ERROR: the tables are others than this program has made.
    constexpr std::array damages{SQLITE_CORRUPT, SQLITE_NOTADB, SQLITE_CANTOPEN, SQLITE_IOERR, SQLITE_ERROR};
    if (std::ranges::count(damages, result & 0xFF) > 0)
        throw DamagedError(message);
    throw std::runtime_error(message);
}

void Seal(sqlite3_context* context, int count, sqlite3_value** values) {
    std::uint64_t seal = engine::Checksum("");
    for (int place = 0; place < count; ++place) {
        const auto* text = reinterpret_cast<const char*>(sqlite3_value_text(values[place]));
        const std::string_view value(text ? text : "", std::size_t(sqlite3_value_bytes(values[place])));
        seal = engine::Checksum(value, engine::Checksum(std::to_string(value.size()), seal));
    }
    sqlite3_result_int64(context, std::int64_t(seal));
}

// SQLite gives the files that it adds the rights of this one.
void KeepFromOthers(const std::filesystem::path& file) {
    const int descriptor = ::open(file.c_str(), O_RDWR | O_CREAT | O_CLOEXEC, 0600);
    if (descriptor < 0)
        return; // opening it as a database says why
    ::fchmod(descriptor, 0600);
    ::close(descriptor);
}

}

Statement::Statement(Database& database, std::string_view sql) : _database(database) {
    auto& idle = database._idleStatements;
    auto prepared = idle.find(sql);
    if (prepared == idle.end()) {
        sqlite3_stmt* statement = nullptr;
        Check(database._database,
              sqlite3_prepare_v2(database._database, sql.data(), int(sql.size()), &statement, nullptr));
        prepared = idle.emplace(sql, statement);
    }
    _statement = prepared->second;
    _prepared = idle.extract(prepared);
}

Statement::~Statement() {
    sqlite3_reset(_statement);
    sqlite3_clear_bindings(_statement);
    _database._idleStatements.insert(std::move(_prepared));
}

void Statement::BindOne(int place, std::string_view text) {
    Check(_database._database,
          sqlite3_bind_text(_statement, place, text.data(), int(text.size()), SQLITE_TRANSIENT));
}

void Statement::BindOne(int place, std::int64_t number) {
    Check(_database._database, sqlite3_bind_int64(_statement, place, number));
}

bool Statement::Next() {
    const int result = sqlite3_step(_statement);
    Check(_database._database, result);
    return result == SQLITE_ROW;
}

std::string Statement::Text(int column) const {
    const auto* text = reinterpret_cast<const char*>(sqlite3_column_text(_statement, column));
    return text ? std::string(text, std::size_t(sqlite3_column_bytes(_statement, column))) : std::string();
}

std::int64_t Statement::Number(int column) const { return sqlite3_column_int64(_statement, column); }

Database::Database(const std::filesystem::path& file) {
    if (file.has_parent_path())
        std::filesystem::create_directories(file.parent_path());
    if (!file.empty())
        KeepFromOthers(file);
    const std::string name = file.empty() ? ":memory:" : file.string();
    const int opened = sqlite3_open_v2(
        name.c_str(), &_database,
        SQLITE_OPEN_READWRITE | SQLITE_OPEN_CREATE | SQLITE_OPEN_FULLMUTEX | SQLITE_OPEN_EXRESCODE, nullptr);
    try {
        Check(_database, opened);
        sqlite3_busy_timeout(_database, 5000);
        sqlite3_create_function_v2(_database, "seal", -1, SQLITE_UTF8 | SQLITE_DETERMINISTIC, nullptr, &Seal,
                                   nullptr, nullptr, nullptr);
        // Being the only one, it needs no file for talking with others, which could be damaged too.
        Execute("PRAGMA locking_mode=EXCLUSIVE; PRAGMA journal_mode=WAL; PRAGMA synchronous=FULL; "
                "PRAGMA foreign_keys=ON");
    } catch (...) {
        Close();
        throw;
    }
}

Database::~Database() { Close(); }

void Database::Close() {
    for (const auto& [sql, statement] : _idleStatements)
        sqlite3_finalize(statement);
    sqlite3_close(_database);
}

void Database::Execute(const char* sql) {
    Check(_database, sqlite3_exec(_database, sql, nullptr, nullptr, nullptr));
}

void Database::CheckSoundness() {
    auto check = Prepare("PRAGMA integrity_check(1)");
    if (check.Next() && check.Text(0) != "ok")
        throw DamagedError("The server's data can't be used: " + check.Text(0));
}

void Database::Gather() { Execute("PRAGMA wal_checkpoint(TRUNCATE)"); }

std::string Database::Content() {
    sqlite3_int64 size = 0;
    const std::unique_ptr<unsigned char, decltype(&sqlite3_free)> bytes(
        sqlite3_serialize(_database, "main", &size, 0), &sqlite3_free);
    if (!bytes)
        throw std::runtime_error("The server's data can't be copied");
    return std::string(reinterpret_cast<const char*>(bytes.get()), std::size_t(size));
}

int Database::Version() {
    auto version = Prepare("PRAGMA user_version");
    version.Run();
    return int(version.Number(0));
}

void Database::SetVersion(int version) {
    Execute(("PRAGMA user_version = " + std::to_string(version)).c_str());
}

std::optional<int> Database::VersionIn(std::string_view content) {
    constexpr std::size_t place = 60, size = 4; // as SQLite lays out its files
    if (!content.starts_with("SQLite format 3") || content.size() < place + size)
        return std::nullopt;
    std::uint32_t version = 0;
    for (const char byte : content.substr(place, size))
        version = version << 8 | static_cast<unsigned char>(byte);
    return int(version);
}

Transaction::~Transaction() {
    if (!_isOpen)
        return;
    try {
        _database.Prepare("ROLLBACK").Run();
    } catch (const std::runtime_error&) {
        // A full disk, for example, has rolled it back already.
    }
}

void Transaction::Commit() {
    _database.Prepare("COMMIT").Run();
    _isOpen = false;
}

}
