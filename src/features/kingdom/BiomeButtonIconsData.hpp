#pragma once

#include "engine/drawing/Sprite.hpp"
#include "engine/reflection/Describe.hpp"

#include <vector>

namespace Features::Kingdom {

// The pictures of one building's button, by the building's level.
struct BiomeButtonIconsData {
    std::vector<engine::SpriteHandle> BuildButtonIconsContainer;
};
BOOST_DESCRIBE_STRUCT(BiomeButtonIconsData, (), (BuildButtonIconsContainer))

}
