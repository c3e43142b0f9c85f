#pragma once

#include "balance/RowReader.hpp"
#include "balance/TableContainer.hpp"

#include <memory>

namespace Balance {

// Knows which container each balance table yields. Every feature adds the tables that it reads when it is
// installed, so nobody has to know them all:
//     Balance::BalanceTables::Add<GiftContainer>();
// The container names its table and its Row, a record that RowReader fills, and is made from a vector of
// them. "Gifts.Of*" stands for all tables whose names begin like this.
class BalanceTables {
public:
    using Container = std::unique_ptr<Foundation::GoogleSheetsDataContainer>;
    struct Table {
        Container (*Read)(const std::vector<TableCells>& rows);
        bool MayBeEmpty;
    };

    template <class T>
    static void Add(std::string_view name = T::TableName, bool mayBeEmpty = T::MayBeEmpty) {
        const auto read = [](const std::vector<TableCells>& rows) -> Container {
            return std::make_unique<T>(RowReader::Read<typename T::Row>(rows));
        };
        Add(name, Table{read, mayBeEmpty});
    }
    template <class... Containers>
    static void AddAll() {
        (Add<Containers>(), ...);
    }
    // None for a table that no feature has added.
    static const Table* Find(std::string_view name);
    static std::vector<std::string> Names();

private:
    static void Add(std::string_view name, Table table);
};

}
