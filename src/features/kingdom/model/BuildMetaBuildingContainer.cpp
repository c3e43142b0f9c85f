#include "features/kingdom/model/BuildMetaBuildingContainer.hpp"

#include "foundation/tables/ParseExtension.hpp"

namespace Features::Kingdom {

using Foundation::ParseExtension;

BuildingRewardData BuildingRewardData::FromCells(const Balance::TableCells& cells) {
    BuildingRewardData row{.LocationNumber = ParseExtension::TryParseToInt(cells.Text("NumberLocation")),
                           .BuildingNumber = ParseExtension::TryParseToInt(cells.Text("Building")),
                           .Prices = {}};
    for (const char* level : {"Level_1", "Level_2", "Level_3", "Level_4", "Level_5"})
        if (const std::string_view price = cells.Text(level); !price.empty())
            row.Prices.push_back(ParseExtension::TryParseToInt(price));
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
