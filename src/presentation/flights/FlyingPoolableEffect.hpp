#pragma once

#include "engine/reflection/Reflection.hpp"
#include "engine/scene/Component.hpp"

namespace Presentation {

// Marks the objects that fly one by one: crowns and event cards.
class FlyingPoolableEffect final : public engine::Component {
    BOOST_DESCRIBE_CLASS(FlyingPoolableEffect, (), (), (), ())
};

}
