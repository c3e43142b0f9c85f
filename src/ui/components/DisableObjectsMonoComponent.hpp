#pragma once

#include "engine/scene/SceneObject.hpp"

namespace Ui {

// Switches a list of objects off together, such as everything that a closed shop hides.
class DisableObjectsMonoComponent final : public engine::Component {
public:
    void DisableObjects() {
        for (const auto& object : _objects)
            object->SetActive(false);
    }

private:
    std::vector<engine::Ref<engine::SceneObject>> _objects;
    BOOST_DESCRIBE_CLASS(DisableObjectsMonoComponent, (), (), (), (_objects))
};

}
