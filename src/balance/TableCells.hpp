#pragma once

#include <string>
#include <string_view>
#include <utility>
#include <vector>

namespace Balance {

// Names of tables and columns are found whatever the case of their letters.
bool IsSameName(std::string_view left, std::string_view right);

// One row of a balance table: the text of each cell under its column's name.
class TableCells {
public:
    using Cell = std::pair<std::string, std::string>;

    explicit TableCells(std::vector<Cell> cells) : _cells(std::move(cells)) {}

    // None when the row lacks the column.
    const std::string* Find(std::string_view column) const;
    // Empty when the row lacks the column.
    std::string_view Text(std::string_view column) const;

private:
    std::vector<Cell> _cells;
};

}
