#pragma once

#include <filesystem>
#include <string>
#include <vector>

namespace GameServers {

// Splits a table of comma-separated cells; a cell in quotes may hold commas, line breaks and doubled quotes.
std::vector<std::vector<std::string>> ParseCsv(std::string_view text);

// The answer that carries all tables of a folder, each named as its file: "Balance.Game" from
// Balance.Game.csv. A row maps the names of the first line to its cells.
std::string BalanceDocument(const std::filesystem::path& folder);

}
