#include "features/kingdom/model/TodaysBuildings.hpp"

namespace Features::Kingdom {

namespace {

void TakeOver(const BiomeElementUpgradeData& built, BiomeElementUpgradeData& building) {
    building.Level = std::clamp(built.Level, -1, building.MaxLevel);
    building.IsBroken = built.IsBroken;
    if (building.IsBroken)
        building.DestroyerId = built.DestroyerId;
    std::copy_n(built.Prices.begin(), std::min(built.Prices.size(), building.Prices.size()),
                building.Prices.begin());
}

}

BiomeData TodaysBuildings(const BiomeConfig& kingdom, const IBiomeInformant& informant,
                          const BiomeData& built) {
    BiomeData data{.BiomeId = kingdom.Number, .ElementUpgradeData = {}};
    for (const BiomeBuildingData& look : kingdom.BiomeDataBuildMetaBiomeMapData.Buildings) {
        const std::size_t index = data.ElementUpgradeData.size();
        BiomeElementUpgradeData& building = data.ElementUpgradeData.emplace_back();
        building.Index = int(index);
        building.MaxLevel = int(look.Levels.size()) - 1;
        building.Prices = informant.GetBiomePricesForCurrentBiome(building.Index);
        // A level that the table lacks costs as much as the one before it.
        building.Prices.resize(look.Levels.size(), building.Prices.empty() ? 0 : building.Prices.back());
        if (index < built.ElementUpgradeData.size())
            TakeOver(built.ElementUpgradeData[index], building);
    }
    return data;
}

}
