#pragma once

#include "engine/templates/Templates.hpp"
#include "presentation/effects/EffectName.hpp"

#include <map>

namespace Presentation {

// The template of each effect: the whole game's, or those that a game mode or an event brings along.
struct EffectsConfig {
    static constexpr const char* FileName = "presentation/EffectsConfig";

    std::map<EffectName, engine::TemplateHandle> Effects;
};
BOOST_DESCRIBE_STRUCT(EffectsConfig, (), (Effects))
using DynamicEffectsConfig = EffectsConfig;

}
