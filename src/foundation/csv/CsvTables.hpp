#pragma once

#include "engine/reflection/Type.hpp"

#include <filesystem>
#include <map>
#include <string>
#include <vector>

namespace Foundation {

// Rows of cells; the first holds the columns' names.
using CsvTable = std::vector<std::vector<std::string>>;
using CsvTables = std::map<std::string, CsvTable>;

// Splits a table of comma-separated cells; a cell in quotes may hold commas, line breaks and doubled quotes.
CsvTable ParseCsv(std::string_view text);
std::string WriteCsv(const CsvTable& table);

// All tables of a folder, each named as its file: "Balance.Game" from Balance.Game.csv. A feature may add
// rows to a table of others in a folder of its own: gifts/Shop.ShopProducts.csv, with the columns of the
// whole table.
CsvTables ReadTables(const std::filesystem::path& folder);
// As a balance document holds them: by their names, each row a map from the columns' names to its cells.
engine::Json JsonOf(const CsvTables& tables);

}
