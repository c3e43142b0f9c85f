#pragma once

#include "engine/reflection/Describe.hpp"
#include "engine/templates/Templates.hpp"
#include "features/kingdom/BiomeBuildingData.hpp"

namespace Features::Kingdom {

// What a kingdom is built of.
struct BiomeDataBuild {
    // The island, on which the buildings are put.
    engine::TemplateHandle BiomeUpgradeRootActorContainer{"kingdom/Island"};
    engine::SpriteHandle Sky;
    engine::SpriteHandle Island;
    // Where it hangs on the building site, so that the landmark has room: units up from the screen's middle.
    float IslandMiddle = 0;
    float IslandScale = 1;
    // By the building's index, the cheapest first.
    std::vector<BiomeBuildingData> Buildings;
};
BOOST_DESCRIBE_STRUCT(BiomeDataBuild, (),
                      (BiomeUpgradeRootActorContainer, Sky, Island, IslandMiddle, IslandScale, Buildings))

}
