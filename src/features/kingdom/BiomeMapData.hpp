#pragma once

#include "engine/reflection/Describe.hpp"
#include "engine/templates/Templates.hpp"

namespace Features::Kingdom {

// A kingdom's piece of the map.
struct BiomeMapData {
    engine::TemplateHandle MapActorContainer;
};
BOOST_DESCRIBE_STRUCT(BiomeMapData, (), (MapActorContainer))

}
