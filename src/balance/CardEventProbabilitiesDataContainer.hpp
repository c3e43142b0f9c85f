#pragma once

#include "balance/TableContainer.hpp"

namespace Balance {

// The points that a hand's event cards give.
struct CardEventProbabilitiesData {
    bool HasLucky = false; // whether the row is for players with luck
    int Result = 0;        // the number of event cards
    int Reward = 0;
};
BOOST_DESCRIBE_STRUCT(CardEventProbabilitiesData, (), (HasLucky, Result, Reward))

class CardEventProbabilitiesDataContainer final : public TableContainer<CardEventProbabilitiesData> {
public:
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
inline constexpr std::span<const ColumnName> columnNames<Balance::CardEventProbabilitiesData>{
    cardEventColumns};
}
