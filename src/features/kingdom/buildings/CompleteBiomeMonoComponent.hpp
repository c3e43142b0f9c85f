#pragma once

#include "engine/scene/SceneObject.hpp"

namespace Features::Kingdom {

// What an island shows only when its kingdom is finished.
class CompleteBiomeMonoComponent final : public engine::Component {
public:
    void OnCreated() override { Show(false); }
    void Complete() { Show(true); }

private:
    void Show(bool isComplete) {
        for (const auto& object : _enableObjects)
            object->SetActive(isComplete);
    }

    std::vector<engine::Ref<engine::SceneObject>> _enableObjects;

    BOOST_DESCRIBE_CLASS(CompleteBiomeMonoComponent, (), (), (), (_enableObjects))
};

}
