#pragma once

#include "balance/TableContainer.hpp"
#include "features/eventbar/CardEventProbabilitiesData.hpp"

#include <algorithm>

namespace Features::EventBar {

class CardEventProbabilitiesDataContainer final : public Balance::TableContainer<CardEventProbabilitiesData> {
public:
    static constexpr const char* TableName = "EventBarTable.Balance";
    using TableContainer::TableContainer;
    // Those for players with luck, or without.
    std::vector<CardEventProbabilitiesData> Get(bool hasLucky) const {
        std::vector<CardEventProbabilitiesData> rows;
        std::ranges::copy_if(Rows(), std::back_inserter(rows),
                             [&](const CardEventProbabilitiesData& row) { return row.HasLucky == hasLucky; });
        return rows;
    }
};

}

namespace Foundation {
inline constexpr ColumnName cardEventColumns[]{{"Result", "Results"}};
template <>
inline constexpr std::span<const ColumnName> columnNames<Features::EventBar::CardEventProbabilitiesData>{
    cardEventColumns};
}
