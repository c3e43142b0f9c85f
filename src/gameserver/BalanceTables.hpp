#pragma once

#include <filesystem>
#include <map>
#include <string>
#include <vector>

namespace GameServers {

// Rows of cells; the first holds the columns' names.
using Table = std::vector<std::vector<std::string>>;
using Tables = std::map<std::string, Table>;

// Splits a table of comma-separated cells; a cell in quotes may hold commas, line breaks and doubled quotes.
Table ParseCsv(std::string_view text);
std::string WriteCsv(const Table& table);

// All tables of a folder, each named as its file: "Balance.Game" from Balance.Game.csv. A feature may add
// rows to a table of others in a folder of its own: gifts/Shop.ShopProducts.csv, with the columns of the
// whole table.
Tables ReadTables(const std::filesystem::path& folder);
// The answer that carries them. A row maps the columns' names to its cells.
std::string BalanceDocument(const Tables& tables);

}
