#pragma once

#include "engine/drawing/Sprite.hpp"
#include "engine/math/Color.hpp"

namespace engine {

// How a picture is painted. Several renderers may share one; each object that changes its own look has its
// own.
struct Material {
    // Shown in place of the component's own picture.
    SpriteHandle MainTexture;
    // Where it lies in the component's rectangle, from (0, 0) at its lower left to (1, 1).
    Rect Place{0, 0, 1, 1};
    engine::Color Color;
    // Takes the place of the picture's own colours, as far as it is opaque; light and shade stay.
    engine::Color ReplaceColor = engine::Color::Clear();
    // 0 shows the picture as it is, 1 without colour.
    float EffectAmount = 0;
    // Degrees of the picture that show, clockwise from its top.
    float Arc = 360;
    // Adds its light to what lies behind.
    bool IsAdditive = false;
};
BOOST_DESCRIBE_STRUCT(Material, (), (MainTexture, Place, Color, ReplaceColor, EffectAmount, Arc, IsAdditive))

using MaterialHandle = std::shared_ptr<Material>;

}
