#pragma once

namespace engine {
class SceneObject;
}

namespace Features::BlackJack {

// Where flying rewards land.
class IResourceViewForEffectsComponent {
public:
    virtual ~IResourceViewForEffectsComponent() = default;
    virtual engine::SceneObject& Target() const = 0;
    // Counts one hit; not every hit is shown.
    virtual void Play() = 0;
    virtual void ForcePlay() = 0;
};

}
