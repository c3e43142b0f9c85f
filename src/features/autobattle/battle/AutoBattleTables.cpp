#include "features/autobattle/battle/AutoBattleTables.hpp"

#include "balance/RowsBy.hpp"
#include "logging/Log.hpp"

namespace Features::AutoBattle {

namespace {

// Both tables name a level in the same way.
template <class Row>
std::vector<Row> RowsOfLevel(const std::vector<Row>& rows, const AutoBattleLocationNetworkData& location,
                             int level) {
    auto found = Balance::RowsBy(rows, &Row::MonstersReward, location.MonstersRewards);
    if (found.empty())
        Log::AutoBattle::Error("Invalid monster rewards {}", location.MonstersRewards);
    std::erase_if(found, [&](const Row& row) {
        return row.Level != level || row.MonstersLocation != location.NameLocation;
    });
    return found;
}

}

AutoBattleLocationNetworkData AutoBattleLocationNetworkContainer::Get(const std::string& battlerID,
                                                                      int numberLocation) const {
    const auto rows = Balance::RowsBy(Rows(), &AutoBattleLocationNetworkData::BattlerID, battlerID);
    const auto row = std::ranges::find(rows, numberLocation, &AutoBattleLocationNetworkData::NumberLocation);
    if (row != rows.end())
        return *row;
    if (rows.empty())
        Log::AutoBattle::Error("Invalid BattlerId {} for location", battlerID);
    else
        Log::AutoBattle::Error("Invalid LocationNumber for {} for {}", battlerID, numberLocation);
    return {};
}

std::vector<AutoBattleEnemiesNetworkData>
AutoBattleEnemiesNetworkContainer::GetEnemiesByLevel(const AutoBattleLocationNetworkData& location,
                                                     int level) const {
    return RowsOfLevel(Rows(), location, level);
}

std::vector<AutoBattleRewardsLevelCompleteData>
AutoBattleGoogleSheetsDatasLevelCompleteNetworkContainer::GetByLevel(
    const AutoBattleLocationNetworkData& location, int level) const {
    return RowsOfLevel(Rows(), location, level);
}

}
