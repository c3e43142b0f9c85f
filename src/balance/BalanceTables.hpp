#pragma once

#include "balance/TableCells.hpp"
#include "balance/TableContainer.hpp"

#include <memory>

namespace Balance {

// Knows which container each balance table yields. Every feature adds the tables that it reads when it is
// installed, so nobody has to know them all:
//     Balance::BalanceTables::Add<GiftContainer>();
// The container names its table and its Row, and is made from a vector of them. A Row is a described record,
// filled column by column, or has a function of its own: `static Row FromCells(const TableCells&)`.
class BalanceTables {
public:
    using Container = std::unique_ptr<Foundation::GoogleSheetsDataContainer>;
    using Read = Container (*)(const std::vector<TableCells>& rows);

    template <class T>
    static void Add(std::string_view name = T::TableName) {
        Add(name, [](const std::vector<TableCells>& rows) -> Container {
            return std::make_unique<T>(ReadRows<typename T::Row>(rows));
        });
    }
    template <class... Containers>
    static void AddAll() {
        (Add<Containers>(), ...);
    }
    // None for a table that no feature has added.
    static Read Find(std::string_view name);
    static std::vector<std::string> Names();

private:
    static void Add(std::string_view name, Read read);
    // Adds the row's number to what is wrong with it.
    [[noreturn]] static void ThrowInRow(std::size_t index, const std::exception& error);
    // A misspelt name reads as the enumeration's zero value: one line in the log tells where it stands.
    static void WarnOfUnknownNames(const TableCells& cells, const engine::Type& row,
                                   std::span<const Foundation::ColumnName> names);

    template <class Row>
    static Row ReadRow(const TableCells& cells) {
        if constexpr (requires { Row::FromCells(cells); }) {
            return Row::FromCells(cells);
        } else {
            WarnOfUnknownNames(cells, engine::TypeOf<Row>(), Foundation::columnNames<Row>);
            return Foundation::ReadRow<Row>([&](std::string_view column) { return cells.Text(column); });
        }
    }
    template <class Row>
    static std::vector<Row> ReadRows(const std::vector<TableCells>& cells) {
        std::vector<Row> rows;
        rows.reserve(cells.size());
        try {
            for (const TableCells& row : cells)
                rows.push_back(ReadRow<Row>(row));
        } catch (const std::exception& error) {
            ThrowInRow(rows.size(), error);
        }
        return rows;
    }
};

}
