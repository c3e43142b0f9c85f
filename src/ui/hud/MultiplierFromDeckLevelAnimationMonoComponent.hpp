#pragma once

#include "engine/drawing/Text.hpp"
#include "engine/tasks/Task.hpp"

namespace Ui {

// Lets the badge of the player's bet jump onto the reward that it multiplies.
class MultiplierFromDeckLevelAnimationMonoComponent final : public engine::Component {
public:
    engine::Task<> Jump();

private:
    engine::Ref<engine::Transform> _root, _target;

    BOOST_DESCRIBE_CLASS(MultiplierFromDeckLevelAnimationMonoComponent, (), (), (), (_root, _target))
};

}
