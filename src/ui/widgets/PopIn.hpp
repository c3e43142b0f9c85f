#pragma once

#include "engine/scene/Transform.hpp"

namespace Ui {

// Lets the objects below its own pop up one after the other.
class PopIn final : public engine::Component {
public:
    // With those that are there now.
    void Play();

private:
    float _delay = 0;
    float _interval = 0.05f;
    BOOST_DESCRIBE_CLASS(PopIn, (), (), (), (_delay, _interval))
};

}
