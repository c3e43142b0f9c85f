#pragma once

#include "engine/scene/SceneObject.hpp"

#include <span>

namespace engine {

// Something of an object that clips can change, by its name in their files: "Position", "Alpha". Each library
// adds what its components have.
struct AnimatedProperty {
    std::string_view Name;
    // How many numbers a key has: 3 for a position, 1 for an opacity.
    std::size_t Size;
    void (*Set)(SceneObject& object, std::span<const float> value);

    static void Add(const AnimatedProperty& property);
    static const AnimatedProperty* Find(std::string_view name);
};

}
