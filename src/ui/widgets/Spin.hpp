#pragma once

#include "engine/scene/SceneObject.hpp"

namespace Ui {

// Turns its object without end.
class Spin final : public engine::Component {
public:
    void OnUpdate() override;

private:
    float _degreesASecond = 30;
    BOOST_DESCRIBE_CLASS(Spin, (), (), (), (_degreesASecond))
};

}
