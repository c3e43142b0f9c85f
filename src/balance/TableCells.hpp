#pragma once

#include "foundation/tables/ParseExtension.hpp"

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

    explicit TableCells(std::vector<Cell> cells, std::string place = {})
        : _cells(std::move(cells)),
          _place(std::move(place)) {}

    // None when the row lacks the column.
    const std::string* Find(std::string_view column) const;
    // Empty when the row lacks the column.
    std::string_view Text(std::string_view column) const;
    // By a function of ParseExtension. A cell that it refuses raises CellFormatError with the column's name.
    template <class Value>
    Value Read(std::string_view column, Value (*read)(std::string_view)) const {
        try {
            return read(Text(column));
        } catch (const Foundation::CellFormatError& error) {
            throw Foundation::CellFormatError(column, error);
        }
    }

    const std::vector<Cell>& Cells() const { return _cells; }
    // For the log, such as "Gifts.Main, row 3".
    const std::string& Place() const { return _place; }
    // Nothing happens when the row lacks the column.
    void Clear(std::string_view column);

private:
    std::vector<Cell> _cells;
    std::string _place;
};

}
