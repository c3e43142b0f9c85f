#pragma once

#include "engine/base/Ref.hpp"

namespace Foundation {
class Actor;
}

namespace engine {
class SceneObject;
}

namespace Features::Kingdom {

struct BiomeConfig;

// Puts the buildings of a kingdom into a scene.
class IBiomeFactory {
public:
    virtual ~IBiomeFactory() = default;
    virtual engine::Ref<Foundation::Actor> SpawnBiome(const BiomeConfig& config,
                                                      engine::SceneObject& root) = 0;
    virtual engine::Ref<Foundation::Actor> SpawnCurrentBiome(engine::SceneObject& root) = 0;
};

}
