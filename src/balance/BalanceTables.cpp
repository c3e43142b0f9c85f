/*
 * Keeps one registry for the whole program, from table names to the functions that read them, and
 * words the log lines for repeated and missing rows.
 */
#include "balance/BalanceTables.hpp"

#include "logging/Log.hpp"

#include <map>

namespace Balance {

namespace {

std::map<std::string, BalanceTables::Table, std::less<>>& Tables() {
    // Created at the first call and never deleted, so it stays usable while other static objects
    // are destroyed.
    static auto* tables = new std::map<std::string, BalanceTables::Table, std::less<>>;
    return *tables;
}

bool IsBeginning(const std::string& name) { return name.ends_with('*'); }

}

void TellRepeatedRow(std::string_view table, std::size_t index, std::string_view column) {
    // The index starts at zero: index 0 is logged as row 1.
    Log::Balance::Error("{}, row {}, {}: an earlier row has the same, this one is left out", table, index + 1,
                        column);
}

void TellMissingRow(std::string_view table, int wanted, int nearest) {
    Log::Balance::Error("{} has no row for {}, the one for {} counts", table, wanted, nearest);
}

void BalanceTables::Add(std::string_view name, Table table) {
    // A second registration under the same name replaces the first.
    Tables().insert_or_assign(std::string(name), table);
}

const BalanceTables::Table* BalanceTables::Find(std::string_view name) {
    // The first match in name order counts; "Gifts.Of*" matches every name that starts with
    // "Gifts.Of".
    for (const auto& [known, table] : Tables())
        if (known == name || (IsBeginning(known) && name.starts_with(known.substr(0, known.size() - 1))))
            return &table;
    return nullptr;
}

std::vector<std::string> BalanceTables::Names() {
    std::vector<std::string> names;
    for (const auto& [name, table] : Tables())
        if (!IsBeginning(name))
            names.push_back(name);
    return names;
}

}
