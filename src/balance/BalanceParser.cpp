/*
 * Turns a JSON balance document into table containers, each built on its first request. Both ways
 * of initializing store the raw tables and then call Prepare, which picks the replacements for
 * this version, fills gaps from the game's own tables and checks the links. Get translates the
 * asked name into the wanted one, reads that table's rows and caches the container under the
 * wanted name. The raw tables must be loaded before anything is looked up.
 */
#include "balance/BalanceParser.hpp"

#include "balance/TableLinks.hpp"
#include "engine/base/DebugLog.hpp"
#include "engine/reflection/Json.hpp"
#include "engine/storage/Files.hpp"
#include "foundation/csv/CsvTables.hpp"
#include "logging/Log.hpp"

namespace Balance {

using engine::DebugLog;
using engine::Json;

namespace {

constexpr const char* VERSIONS = "Versions.Versions2";
constexpr const char* VERSION_NUMBER = "VersionNumber";

// Null becomes an empty text and a string loses its quotes; other values are written as JSON, so 5
// gives "5" and true gives "true".
std::string TextOf(const Json& cell) {
    if (cell.is_null())
        return {};
    return cell.is_string() ? cell.get<std::string>() : cell.dump();
}

TableCells CellsOf(const Json& row, std::string place) {
    std::vector<TableCells::Cell> cells;
    for (const auto& [column, cell] : row.items())
        cells.emplace_back(column, TextOf(cell));
    return TableCells(std::move(cells), std::move(place));
}

std::vector<TableCells> RowsOf(std::string_view name, const Json& table) {
    std::vector<TableCells> rows;
    // The size is taken before the row is added, so the first one is called "row 1".
    for (const Json& row : table)
        rows.push_back(CellsOf(row, fmt::format("{}, row {}", name, rows.size() + 1)));
    return rows;
}

// An empty field and an unreadable number both end as nullopt.
std::optional<int> VersionOf(const TableCells& row) {
    try {
        const std::string_view number = row.Text(VERSION_NUMBER);
        if (!Foundation::ParseExtension::IsFieldEmpty(number))
            return Foundation::ParseExtension::TryParseToInt(number);
    } catch (const Foundation::CellFormatError&) {
    }
    return std::nullopt;
}

// The game brings them along.
Json OwnTables() { return Foundation::JsonOf(Foundation::ReadTables(engine::ContentFolder() / "tables")); }

}

void BalanceParser::Initialize(std::string_view payload) {
    Json document = engine::ParseJson(payload);
    if (!document.is_object() || !document.contains("resultData") || !document["resultData"].is_object())
        throw engine::JsonError("The balance document holds no tables");
    _tables = std::make_shared<Json>(std::move(document["resultData"]));
    Prepare();
}

void BalanceParser::InitializeFromContent() {
    _tables = std::make_shared<Json>(OwnTables());
    Prepare();
}

void BalanceParser::Prepare() {
    // Destroys the containers, so pointers that Get returned earlier are no longer valid.
    _cachedContainers.clear();
    // Must come before the next two steps, since they find tables through the replacements.
    ReadVersions();
    FillGaps();
    CheckLinks();
}

void BalanceParser::ReadVersions() {
    _replacements.clear();
    const Json* versions = FindTable(VERSIONS);
    int number = 0;
    // A missing versions table is treated as an empty one and leads to the warning at the end.
    for (const Json& row : versions ? *versions : Json::array()) {
        const auto version = VersionOf(CellsOf(row, VERSIONS));
        ++number;
        if (!version)
            DebugLog::Error(fmt::format("Could not parse VersionNumber: {}, row {}, {}", VERSIONS, number,
                                        VERSION_NUMBER));
        // An unreadable version is nullopt, which equals no number, so its row is skipped here
        // too.
        if (version != _version)
            continue;
        // For version 2, a row with VersionNumber 2 and "Balance.Game2" in the column
        // "Balance.Game" makes the second name stand for the first. Only a table that the document
        // holds is taken as a replacement.
        for (const auto& [table, replacement] : row.items()) {
            const std::string name = TextOf(replacement);
            if (table == VERSION_NUMBER || Foundation::ParseExtension::IsFieldEmpty(name))
                continue;
            if (FindTable(name))
                _replacements.emplace(table, name);
            else
                Log::Balance::Error("{}, row {}, {}: there is no table \"{}\", the usual one is read",
                                    VERSIONS, number, table, name);
        }
        // The first row of the version decides; later ones with the same number aren't read.
        return;
    }
    Log::Balance::Warn("{} has no row for version {}, every table is read under its own name", VERSIONS,
                       _version);
}

// Where the document's table is missing, or is empty though the game can't go without, the game's own one
// stands in.
void BalanceParser::FillGaps() {
    // Read at the first gap and kept for the others, so a complete document costs no file access.
    std::optional<Json> own;
    // Names leaves out the entries that end in '*', so tables known only by such a beginning are
    // not filled in.
    for (const std::string& name : BalanceTables::Names()) {
        const std::string wanted(WantedName(name));
        Json* table = FindTable(wanted);
        if (table && (!table->empty() || BalanceTables::Find(name)->MayBeEmpty))
            continue;
        if (!own)
            own = OwnTables();
        if (!own->contains(name))
            continue;
        // The own table is found under its usual name but stored under the wanted one, where
        // lookups will search for it. An empty table is overwritten in place.
        Log::Balance::Error("{} {}, the game's own one stands in", wanted,
                            table ? "has no row" : "is missing");
        (table ? *table : (*_tables)[wanted]) = (*own)[name];
    }
}

// Of the tables as they are used.
void BalanceParser::CheckLinks() const {
    // Each table keeps its usual name here while its rows come from the replacement, if there is
    // one.
    std::vector<TableLinks::Rows> tables;
    for (const auto& [name, table] : _tables->items())
        if (const Json* used = FindTable(WantedName(name)))
            tables.emplace_back(name, RowsOf(WantedName(name), *used));
    TableLinks::Check(tables);
}

const BalanceParser::Container* BalanceParser::Get(std::string_view key, IsWanted isWanted) {
    const std::string wanted(WantedName(key));
    if (wanted != key)
        Log::Balance::Info("Replace {} to {}", key, wanted);
    try {
        // An exception leaves nothing in the cache, so the next call tries and logs again. A null
        // from Process is cached and returned without another attempt.
        auto cached = _cachedContainers.find(wanted);
        if (cached == _cachedContainers.end()) {
            const Json* table = FindTable(wanted);
            if (!table)
                throw std::out_of_range("the document doesn't hold it");
            cached = _cachedContainers.emplace(wanted, Process(key, wanted, *table)).first;
        }
        const Container* container = cached->second.get();
        // Tested on cached containers too, because the same table may be asked for as different
        // kinds.
        if (container && !isWanted(*container))
            throw std::invalid_argument("it is read as a container of another kind");
        return container;
    } catch (const std::exception& error) {
        DebugLog::Error(fmt::format("Cant parse {} for {} tables {}", wanted, key, error.what()));
        return nullptr;
    }
}

std::vector<std::string> BalanceParser::TableNames() const {
    std::vector<std::string> names;
    for (const auto& [name, table] : _tables->items())
        names.push_back(name);
    return names;
}

// The view points into the replacements or at the caller's own key, so it lasts no longer than
// these.
std::string_view BalanceParser::WantedName(std::string_view key) const {
    const auto replacement = _replacements.find(key);
    return replacement == _replacements.end() ? key : replacement->second;
}

// Entries that are not arrays are passed over and so count as missing. The method is const yet
// yields a changeable table, which FillGaps relies on to write into the document.
Json* BalanceParser::FindTable(std::string_view name) const {
    for (const auto& [candidate, table] : _tables->items())
        if (table.is_array() && IsSameName(candidate, name))
            return &table;
    return nullptr;
}

BalanceTables::Container BalanceParser::Process(std::string_view key, std::string_view name,
                                                const Json& table) const {
    // The reader is chosen by the usual name, the rows come from the replacement: features
    // register "Balance.Game", not the name that a version puts in its place.
    const auto* known = BalanceTables::Find(key);
    if (!known) {
        DebugLog::Error(fmt::format("Cant parse {} with {}", key, table.dump()));
        return nullptr;
    }
    if (table.empty() && !known->MayBeEmpty)
        throw std::invalid_argument("it has no row");
    auto container = known->Read(RowsOf(name, table));
    container->Table = name;
    return container;
}

}
