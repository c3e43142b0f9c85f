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
    using TableContainer::TableContainer;
    const std::vector<QueueKingdomsData>& Get() const { return Rows(); }
};

}
