#pragma once

#include "engine/scene/SceneObject.hpp"

namespace Ui {

// Switches a list of objects on together.
class EnableObjectsMonoComponent final : public engine::Component {
public:
    void EnableObjects() {
        for (const auto& object : _objects)
            object->SetActive(true);
    }

private:
    std::vector<engine::Ref<engine::SceneObject>> _objects;
    BOOST_DESCRIBE_CLASS(EnableObjectsMonoComponent, (), (), (), (_objects))
};

}
