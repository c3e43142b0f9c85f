#pragma once

#include "features/kingdom/build/TargetElement.hpp"
#include "features/kingdom/buildings/BuildBiomeElement.hpp"

#include <map>

namespace Features::Kingdom {

// What the building site shows of one building.
struct BuildMetaElementModel {
    int Index = 0;
    engine::Ref<BuildBiomeElement> BuildBiomeElement;
    // Its button, while the panel is open.
    engine::Ref<Kingdom::TargetElement> TargetElement;
};

}
