#pragma once

#include "engine/reflection/Describe.hpp"
#include "engine/templates/Templates.hpp"

namespace Features::Kingdom {

struct BiomeDataBuild {
    engine::TemplateHandle BiomeUpgradeRootActorContainer;
};
BOOST_DESCRIBE_STRUCT(BiomeDataBuild, (), (BiomeUpgradeRootActorContainer))

}
