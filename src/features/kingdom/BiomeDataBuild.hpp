#pragma once

#include "engine/reflection/Describe.hpp"
#include "engine/templates/Templates.hpp"

namespace Features::Kingdom {

// What the build mode shows of a kingdom.
struct BiomeDataBuild {
    engine::TemplateHandle BiomeUpgradeRootActorContainer;
};
BOOST_DESCRIBE_STRUCT(BiomeDataBuild, (), (BiomeUpgradeRootActorContainer))

}
