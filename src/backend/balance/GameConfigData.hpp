/*
 * Holds the game-wide start values and the container that takes them out of a table's rows.
 */
#pragma once

#include "foundation/tables/TableRow.hpp"

#include <vector>

namespace BackEnd {

// The start values and switches of the game: the first row of the table "Balance.Game".
struct GameConfigData {
    std::int64_t StartEnergy = 0;
    std::int64_t StartMoney = 0;
    std::int64_t EnergyForAdsReward = 0;
    std::int64_t EnergyCounterTime = 0; // minutes
    bool ShopEnable = false;
    std::int64_t FirstTimeGateRobberyMoney = 0;
};
// Boost.Describe sees only the fields listed here, so a new field has to be added to this list
// too.
BOOST_DESCRIBE_STRUCT(GameConfigData, (),
                      (StartEnergy, StartMoney, EnergyForAdsReward, EnergyCounterTime, ShopEnable,
                       FirstTimeGateRobberyMoney))

class GameConfigContainer final : public Foundation::GoogleSheetsDataContainer {
public:
    // Later rows are ignored; without any row, at throws std::out_of_range.
    explicit GameConfigContainer(const std::vector<GameConfigData>& rows) : Data(rows.at(0)) {}
    const GameConfigData& Get() const { return Data; }

    const GameConfigData Data;
};

}

namespace Foundation {

// The field ShopEnable takes its value from the column "Shop".
inline constexpr ColumnName gameConfigColumns[]{{"ShopEnable", "Shop"}};
template <>
inline constexpr std::span<const ColumnName> columnNames<BackEnd::GameConfigData>{gameConfigColumns};

}
