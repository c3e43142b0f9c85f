#pragma once

#include "engine/drawing/Sprite.hpp"
#include "engine/reflection/Describe.hpp"
#include "engine/templates/Templates.hpp"

namespace Features::Kingdom {

// How the blackjack table looks in a kingdom.
struct BiomeBlackJackData {
    engine::SpriteHandle BackgroundSpriteContainer;
    engine::SpriteHandle UnderCardsSpriteContainer;
    engine::TemplateHandle EnergyBarContainer;
    engine::TemplateHandle EventBarContainer;
};
BOOST_DESCRIBE_STRUCT(BiomeBlackJackData, (),
                      (BackgroundSpriteContainer, UnderCardsSpriteContainer, EnergyBarContainer,
                       EventBarContainer))

}
