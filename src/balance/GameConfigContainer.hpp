/*
 * Gives the game its global settings as a single record, read from a table of which only the first
 * row counts.
 */
#pragma once

#include "balance/TableContainer.hpp"

namespace Balance {

// The start values and switches of the whole game: the first row of its table.
struct GameConfigData {
    std::int64_t StartEnergy = 0;
    std::int64_t StartMoney = 0;
    std::int64_t EnergyForAdsReward = 0;
    std::int64_t EnergyCounterTime = 0; // minutes
    bool ShopEnable = false;
    std::int64_t FirstTimeGateRobberyMoney = 0;
};
BOOST_DESCRIBE_STRUCT(GameConfigData, (),
                      (StartEnergy, StartMoney, EnergyForAdsReward, EnergyCounterTime, ShopEnable,
                       FirstTimeGateRobberyMoney))

class GameConfigContainer final : public TableContainer<GameConfigData> {
public:
    static constexpr const char* TableName = "Balance.Game";
    static constexpr bool MayBeEmpty = false;
    using TableContainer::TableContainer;
    // There must be at least one row, as front() on an empty vector is undefined. Further rows are
    // ignored.
    const GameConfigData& Get() const { return Rows().front(); }
};

}

namespace Foundation {
// Only the switch of the shop has a column of another name; the other members are found under
// their own.
inline constexpr ColumnName gameConfigColumns[]{{"ShopEnable", "Shop"}};
template <>
inline constexpr std::span<const ColumnName> columnNames<Balance::GameConfigData>{gameConfigColumns};
}
