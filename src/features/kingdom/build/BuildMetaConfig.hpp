#pragma once

#include "engine/templates/Templates.hpp"
#include "ui/panels/PanelData.hpp"

namespace Features::Kingdom {

struct BuildMetaConfig {
    static constexpr const char* FileName = "kingdom/BuildMeta";

    int CountStarForUpgrade = 1; // crowns for each step
    // What burns on a broken building.
    engine::TemplateHandle BiomeAttackExplodeContainer;
    // The button of a building.
    engine::TemplateHandle TargetElement;
    std::vector<Ui::PanelData> Panels;
};
BOOST_DESCRIBE_STRUCT(BuildMetaConfig, (),
                      (CountStarForUpgrade, BiomeAttackExplodeContainer, TargetElement, Panels))

}
