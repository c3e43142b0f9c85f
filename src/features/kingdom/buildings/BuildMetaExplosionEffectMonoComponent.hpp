#pragma once

#include "engine/scene/SceneObject.hpp"

namespace Features::Kingdom {

// Where an explosion leaves its traces on a building, and how large.
class BuildMetaExplosionEffectMonoComponent final : public engine::Component {
public:
    engine::Ref<engine::SceneObject> Root;
    engine::Vector3 ScaleEffect = engine::Vector3::One();

private:
    BOOST_DESCRIBE_CLASS(BuildMetaExplosionEffectMonoComponent, (), (Root, ScaleEffect), (), ())
};

}
