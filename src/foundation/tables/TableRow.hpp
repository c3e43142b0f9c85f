#pragma once

#include "foundation/tables/ParseExtension.hpp"

#include <functional>
#include <span>

namespace Foundation {

// The base of everything that keeps the rows of a balance table.
class GoogleSheetsDataContainer {
public:
    // A container says false when the game can't go on without its rows, or would pay or sell nothing in
    // silence.
    static constexpr bool MayBeEmpty = true;

    virtual ~GoogleSheetsDataContainer() = default;

    std::string Table; // its name, for the log
};

// Gives the text of a column; empty when the row doesn't have it.
using Cells = std::function<std::string_view(std::string_view column)>;

// Says that a member is filled from a column of another name.
struct ColumnName {
    std::string_view Member;
    std::string_view Column;
};
// Specialise it for a record whose table calls its columns otherwise.
template <class Row>
inline constexpr std::span<const ColumnName> columnNames{};

// Fills a described record: each member from the column of its name, read by its type. A cell that doesn't
// fit raises CellFormatError with the column's name.
void ReadRow(const Cells& cells, void* row, const engine::Type& type, std::span<const ColumnName> names);

template <class Row>
Row ReadRow(const Cells& cells) {
    Row row{};
    ReadRow(cells, &row, engine::TypeOf<Row>(), columnNames<Row>);
    return row;
}

}
