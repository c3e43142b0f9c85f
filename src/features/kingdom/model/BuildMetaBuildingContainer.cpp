#include "features/kingdom/model/BuildMetaBuildingContainer.hpp"

#include "foundation/tables/ParseExtension.hpp"

#include <ranges>

namespace Features::Kingdom {

using Foundation::ParseExtension;

BuildingRewardData BuildingRewardData::FromCells(const Balance::TableCells& cells) {
    BuildingRewardData row{.LocationNumber = cells.Read("NumberLocation", &ParseExtension::TryParseToInt),
                           .BuildingNumber = cells.Read("Building", &ParseExtension::TryParseToInt),
                           .Prices = {}};
    for (const std::string_view level : Columns | std::views::drop(2))
        if (!cells.Text(level).empty())
            row.Prices.push_back(cells.Read(level, &ParseExtension::TryParseToInt));
    return row;
}

std::map<int, std::vector<int>> BuildMetaBuildingContainer::GetAllPrices(int number) const {
    const int kingdom = NearestBy(&BuildingRewardData::LocationNumber, number).LocationNumber;
    std::map<int, std::vector<int>> prices;
    for (const BuildingRewardData& row : Rows())
        if (row.LocationNumber == kingdom)
            prices.try_emplace(row.BuildingNumber - 1, row.Prices);
    return prices;
}

}
