#pragma once

#include "engine/drawing/Sprite.hpp"
#include "engine/reflection/Describe.hpp"
#include "features/kingdom/BuildingSize.hpp"

#include <vector>

namespace Features::Kingdom {

// A building as its kingdom has it.
struct BiomeBuildingData {
    // Where it stands: units right and up from the island's middle.
    engine::Vector2 Place;
    BuildingSize Size{};
    engine::SpriteHandle Ruin;
    // Its looks by its level, on the island and on its button.
    std::vector<engine::SpriteHandle> Levels;
};
BOOST_DESCRIBE_STRUCT(BiomeBuildingData, (), (Place, Size, Ruin, Levels))

}
