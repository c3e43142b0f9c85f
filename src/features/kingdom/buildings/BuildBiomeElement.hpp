#pragma once

#include "foundation/scene/Actor.hpp"

namespace Features::Kingdom {

// A building on its island.
class BuildBiomeElement final : public Foundation::Actor {
    BOOST_DESCRIBE_CLASS(BuildBiomeElement, (), (), (), ())
};

}
