#pragma once

#include "engine/scene/SceneObject.hpp"
#include "features/plinko/board/PlinkoActorType.hpp"

namespace Features::Plinko {

// A place of the board's layout, and what stands there.
class PlinkoTypeMonoComponent final : public engine::Component {
public:
    Plinko::PlinkoActorType PlinkoActorType{};

private:
    BOOST_DESCRIBE_CLASS(PlinkoTypeMonoComponent, (), (PlinkoActorType), (), ())
};

}
