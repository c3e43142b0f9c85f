#pragma once

#include "balance/TableContainer.hpp"
#include "features/handevents/CardEventProbabilitiesData.hpp"

namespace Features::HandEvents {

class CardEventProbabilitiesDataContainer final : public Balance::TableContainer<CardEventProbabilitiesData> {
public:
    static constexpr const char* TableName = "EventBarTable.Balance";
    using TableContainer::TableContainer;
    // The first row for this number of cards; none when there is none.
    const CardEventProbabilitiesData* Get(bool hasLucky, int countCards) const {
        for (const CardEventProbabilitiesData& row : Rows())
            if (row.HasLucky == hasLucky && row.Result == countCards)
                return &row;
        return nullptr;
    }
};

}

namespace Foundation {
inline constexpr ColumnName cardEventColumns[]{{"Result", "Results"}};
template <>
inline constexpr std::span<const ColumnName> columnNames<Features::HandEvents::CardEventProbabilitiesData>{
    cardEventColumns};
}
