#pragma once

#include "engine/reflection/Describe.hpp"
#include "features/kingdom/BiomeElementUpgradeData.hpp"

#include <stdexcept>
#include <vector>

namespace Features::Kingdom {

// The buildings of one kingdom.
struct BiomeData {
    int BiomeId = 0;
    std::vector<BiomeElementUpgradeData> ElementUpgradeData;

    // Raises std::out_of_range for an index that the kingdom doesn't have.
    BiomeElementUpgradeData& Building(int index) {
        const auto place = std::ranges::find(ElementUpgradeData, index, &BiomeElementUpgradeData::Index);
        if (place == ElementUpgradeData.end())
            throw std::out_of_range("the kingdom has no building " + std::to_string(index));
        return *place;
    }
    bool IsMaxLevel() const {
        return !ElementUpgradeData.empty() &&
               std::ranges::all_of(ElementUpgradeData, &BiomeElementUpgradeData::OnMaxLevel);
    }
};
BOOST_DESCRIBE_STRUCT(BiomeData, (), (BiomeId, ElementUpgradeData))

}
