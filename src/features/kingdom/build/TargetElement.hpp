#pragma once

#include "engine/ui/Button.hpp"
#include "foundation/scene/Actor.hpp"

namespace Features::Kingdom {

// The button that raises a building, or repairs it.
class TargetElement final : public Foundation::Actor {
public:
    engine::Ref<engine::Button> Button;

private:
    BOOST_DESCRIBE_CLASS(TargetElement, (), (Button), (), ())
};

}
