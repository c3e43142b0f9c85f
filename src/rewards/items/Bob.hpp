#pragma once

#include "engine/scene/SceneObject.hpp"

namespace Rewards {

// Lets a picture rise and sink a little, out of step with its neighbours.
class Bob final : public engine::Component {
public:
    void OnStarted() override;
    void OnUpdate() override;

private:
    float _height = 8;
    float _seconds = 2.6f; // for once up and down
    float _rest = 0, _phase = 0;

    BOOST_DESCRIBE_CLASS(Bob, (), (), (), (_height, _seconds))
};

}
