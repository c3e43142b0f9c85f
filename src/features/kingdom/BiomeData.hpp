#pragma once

#include "engine/reflection/Describe.hpp"
#include "features/kingdom/BiomeElementUpgradeData.hpp"

#include <vector>

namespace Features::Kingdom {

// The buildings of one kingdom.
struct BiomeData {
    int BiomeId = 0;
    std::vector<BiomeElementUpgradeData> ElementUpgradeData;
};
BOOST_DESCRIBE_STRUCT(BiomeData, (), (BiomeId, ElementUpgradeData))

}
