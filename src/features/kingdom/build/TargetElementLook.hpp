#pragma once

#include "engine/drawing/Sprite.hpp"
#include "engine/math/Color.hpp"

namespace Features::Kingdom {

// How a building's button tells without words what can be done with it.
struct TargetElementLook {
    engine::SpriteHandle Card, Price;
    engine::Color PriceColor;
    engine::Color MissingStar;
};
BOOST_DESCRIBE_STRUCT(TargetElementLook, (), (Card, Price, PriceColor, MissingStar))

}
