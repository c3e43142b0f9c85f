#pragma once

#include "engine/animation/Tween.hpp"

namespace Ui {

// Lets a button pop up beside the table, and pop away again.
class EventsButtonAnimationMonoComponent final : public engine::Component {
public:
    engine::Task<> PlaySpawnButtonAnimation();
    engine::Task<> PlayDestroyButtonAnimation();
    // What moves of the button; its own scale is its column's.
    engine::Transform& Root() const { return *_root; }

private:
    engine::Ref<engine::Transform> _root;
    float _duration = 1;
    BOOST_DESCRIBE_CLASS(EventsButtonAnimationMonoComponent, (), (), (), (_root, _duration))
};

}
