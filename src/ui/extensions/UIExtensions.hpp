#pragma once

#include "engine/ui/Input.hpp"

#include <algorithm>

namespace Ui {

struct UIExtensions {
    // All that takes taps under the pointer, the uppermost first.
    static std::vector<engine::SceneObject*> GetEventSystemRaycastResults(const engine::Input& input) {
        return input.FindAllAt(input.Place());
    }
    // Things of the world have no rectangle.
    static bool IsPointerOverUIElement(const engine::Input& input) {
        return std::ranges::any_of(GetEventSystemRaycastResults(input), &engine::SceneObject::Rect);
    }
};

}
