#pragma once

#include "balance/TableCells.hpp"
#include "balance/TableContainer.hpp"

#include <map>

namespace Features::Kingdom {

// What the levels of a building cost. Kingdoms and buildings count from 1 here.
struct BuildingRewardData {
    int LocationNumber = 0;
    int BuildingNumber = 0;
    std::vector<int> Prices;

    static constexpr std::string_view Columns[]{"NumberLocation", "Building", "Level_1", "Level_2",
                                                "Level_3",        "Level_4",  "Level_5"};
    static BuildingRewardData FromCells(const Balance::TableCells& cells);
};

class BuildMetaBuildingContainer final : public Balance::TableContainer<BuildingRewardData> {
public:
    static constexpr const char* TableName = "BuildMeta.KingdomsUpgardes";
    static constexpr bool MayBeEmpty = false;
    using TableContainer::TableContainer;

    // By the building's index, which counts from 0.
    std::map<int, std::vector<int>> GetAllPrices(int number) const;
};

}
