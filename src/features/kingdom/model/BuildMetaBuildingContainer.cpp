#include "features/kingdom/model/BuildMetaBuildingContainer.hpp"

#include "foundation/tables/ParseExtension.hpp"

namespace Features::Kingdom {

using Foundation::ParseExtension;

BuildingRewardData BuildingRewardData::FromCells(const Balance::TableCells& cells) {
    BuildingRewardData row{.LocationNumber = cells.Read("NumberLocation", &ParseExtension::TryParseToInt),
                           .BuildingNumber = cells.Read("Building", &ParseExtension::TryParseToInt),
                           .Prices = {}};
    for (const char* level : {"Level_1", "Level_2", "Level_3", "Level_4", "Level_5"})
        if (!cells.Text(level).empty())
            row.Prices.push_back(cells.Read(level, &ParseExtension::TryParseToInt));
    return row;
}

std::map<int, std::vector<int>> BuildMetaBuildingContainer::GetAllPrices(int number) const {
    const int kingdom = PricedKingdom(number);
    std::map<int, std::vector<int>> prices;
    for (const BuildingRewardData& row : Rows())
        if (row.LocationNumber == kingdom)
            prices.try_emplace(row.BuildingNumber - 1, row.Prices);
    return prices;
}

int BuildMetaBuildingContainer::PricedKingdom(int number) const {
    if (FindBy(&BuildingRewardData::LocationNumber, number))
        return number;
    std::vector<int> kingdoms;
    for (const BuildingRewardData& row : Rows())
        if (std::ranges::find(kingdoms, row.LocationNumber) == kingdoms.end())
            kingdoms.push_back(row.LocationNumber);
    if (kingdoms.empty())
        throw std::out_of_range(std::string(TableName) + " has no row");
    return kingdoms.back();
}

}
