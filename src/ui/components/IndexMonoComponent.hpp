#pragma once

#include "engine/scene/SceneObject.hpp"

namespace Ui {

// Numbers the parts of a building or the figures of a crowd.
class IndexMonoComponent final : public engine::Component {
public:
    int Index = 0;

private:
    BOOST_DESCRIBE_CLASS(IndexMonoComponent, (), (Index), (), ())
};

}
