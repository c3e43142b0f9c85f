#pragma once

#include "balance/TableContainer.hpp"

namespace Balance {

// A kingdom in the order in which the player builds them.
struct QueueKingdomsData {
    int Number = 0; // from 1
    std::string Name;
    std::string ConfigAddress;
    std::string MapConfigAddress; // empty when the map has no piece for it
    std::string EventBarAddress;
};
BOOST_DESCRIBE_STRUCT(QueueKingdomsData, (), (Number, Name, ConfigAddress, MapConfigAddress, EventBarAddress))

class QueueKingdomsContainer final : public TableContainer<QueueKingdomsData> {
public:
    static constexpr const char* TableName = "Main.KingdomsQueue";
    static constexpr bool MayBeEmpty = false;
    explicit QueueKingdomsContainer(std::vector<Row> rows) : TableContainer(Numbered(std::move(rows))) {}
    const std::vector<Row>& Get() const { return Rows(); }

private:
    // A row without a number follows the one before it.
    static std::vector<Row> Numbered(std::vector<Row> rows) {
        int last = 0;
        for (Row& row : rows)
            last = row.Number = row.Number > 0 ? row.Number : last + 1;
        return rows;
    }
};

}
