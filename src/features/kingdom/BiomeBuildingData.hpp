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
    // How much larger the button shows each, since lower levels are small. Wide ones have less room there.
    std::vector<float> ButtonScales{1.9f, 1.6f, 1.35f, 1.15f, 1};
};
BOOST_DESCRIBE_STRUCT(BiomeBuildingData, (), (Place, Size, Ruin, Levels, ButtonScales))

}
