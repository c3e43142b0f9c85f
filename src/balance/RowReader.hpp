#pragma once

#include "balance/TableCells.hpp"
#include "foundation/tables/TableRow.hpp"

namespace Balance {

// Makes records of a table's rows. A Row is a described record, filled column by column, or has a function of
// its own: `static Row FromCells(const TableCells&)`, and Columns that names those which a table needs. What
// is wrong with a cell is told with its table, row and column, and costs nothing but that cell: it counts as
// empty. So do the cells of a column that the table lacks.
class RowReader {
public:
    template <class Row>
    static std::vector<Row> Read(std::vector<TableCells> cells) {
        TellForgotten(cells);
        if constexpr (requires { Row::FromCells(cells.front()); })
            for (const std::string_view column : Row::Columns)
                TellMissing(cells, column);
        else
            Check(cells, engine::TypeOf<Row>(), Foundation::columnNames<Row>);
        std::vector<Row> rows;
        rows.reserve(cells.size());
        for (TableCells& row : cells)
            rows.push_back(ReadRow<Row>(row));
        return rows;
    }

private:
    using Names = std::span<const Foundation::ColumnName>;

    // Finds what can be read, but hardly is what was meant.
    static void Check(std::vector<TableCells>& cells, const engine::Type& row, Names names);
    static void TellUnknownNames(const TableCells& cells, std::string_view column, const engine::Type& type);
    static void TellUnreadableDate(const TableCells& cells, std::string_view column);
    static void TellForgotten(const std::vector<TableCells>& cells);
    static void TellMissing(const std::vector<TableCells>& cells, std::string_view column);
    static void CheckText(std::vector<TableCells>& cells, std::string_view column);
    static void CheckShares(TableCells& cells, std::string_view column);
    // The amount of a reward stands beside its kind, and is a text since some kinds have another one.
    static void CheckAmount(TableCells& cells, std::string_view kind, std::string_view amount);
    static void Drop(TableCells& cells, const Foundation::CellFormatError& error);

    template <class Row>
    static Row ReadRow(TableCells& cells) {
        while (true)
            try {
                if constexpr (requires { Row::FromCells(cells); })
                    return Row::FromCells(cells);
                else
                    return Foundation::ReadRow<Row>(
                        [&](std::string_view column) { return cells.Text(column); });
            } catch (const Foundation::CellFormatError& error) {
                Drop(cells, error);
            }
    }
};

}
