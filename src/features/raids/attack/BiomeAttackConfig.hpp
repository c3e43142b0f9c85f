#pragma once

#include "engine/templates/Templates.hpp"

namespace Features::Raids {

struct BiomeAttackConfig {
    static constexpr const char* FileName = "raids/BiomeAttack";

    // Over each building that can be hit.
    engine::TemplateHandle TargetElement;
    engine::TemplateHandle Dirigible, Shield;
    // Lines of the revenge list.
    engine::TemplateHandle RevengePlayerViewRandom, RevengePlayerViewSelected, RevengePlayerViewChange;
};
BOOST_DESCRIBE_STRUCT(BiomeAttackConfig, (),
                      (TargetElement, Dirigible, Shield, RevengePlayerViewRandom, RevengePlayerViewSelected,
                       RevengePlayerViewChange))

}
