#pragma once

#include "gameserver/BalanceTables.hpp"
#include "support/NumberFromOutside.hpp"

#include <algorithm>
#include <random>

// A cell of a balance table that is emptied, misspelt, made huge or negative.
struct BadCell {
    std::string TableName;
    std::size_t Row = 0, Column = 0; // the first row has the columns' names
    std::string Text;
};

// So many by chance, or CELLS=all in their order. TABLE=Attack.AttackBalance leaves out all others.
inline std::vector<BadCell> BadCells(const GameServers::Tables& tables, int count) {
    std::vector<BadCell> cells;
    const char* only = std::getenv("TABLE");
    for (const auto& [name, table] : tables)
        for (std::size_t row = 1; row < table.size() && (!only || name == only); ++row)
            for (std::size_t column = 0; column < table[row].size(); ++column)
                if (const std::string& text = table[row][column]; !text.empty() && text != "-")
                    for (const std::string& bad :
                         {std::string(), text + "x", std::string(20, '9'), std::string("-1")})
                        cells.push_back({name, row, column, bad});
    if (const char* chosen = std::getenv("CELLS"); chosen && chosen == std::string_view("all"))
        return cells;
    std::ranges::shuffle(cells, std::mt19937_64(std::uint64_t(NumberFromOutside("SEED", 1))));
    cells.resize(std::min(cells.size(), std::size_t(NumberFromOutside("CELLS", count))));
    return cells;
}
