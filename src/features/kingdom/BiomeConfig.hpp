#pragma once

#include "engine/reflection/Describe.hpp"
#include "features/kingdom/BiomeBlackJackData.hpp"
#include "features/kingdom/BiomeDataBuild.hpp"
#include "features/kingdom/BiomeMapData.hpp"
#include "features/kingdom/UIData.hpp"

#include <string>

namespace Features::Kingdom {

// Everything that a kingdom looks like.
struct BiomeConfig {
    // Both come from the kingdom's row in the queue.
    int Number = 0;
    std::string ViewName;
    BiomeDataBuild BiomeDataBuildMetaBiomeMapData;
    Kingdom::BiomeMapData BiomeMapData;
    BiomeBlackJackData BlackJackData;
    Kingdom::UIData UIData;
};
BOOST_DESCRIBE_STRUCT(BiomeConfig, (), (BiomeDataBuildMetaBiomeMapData, BiomeMapData, BlackJackData, UIData))

}
