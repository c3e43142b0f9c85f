#pragma once

#include "foundation/scene/Actor.hpp"

namespace Presentation {

// The hand that shows the player where to tap.
class TutorialHand final : public Foundation::Actor {
    BOOST_DESCRIBE_CLASS(TutorialHand, (), (), (), ())
};

}
