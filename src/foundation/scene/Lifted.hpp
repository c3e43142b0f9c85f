#pragma once

#include "engine/scene/SceneObject.hpp"

namespace Foundation {

// Puts an object into another place of the screen and brings it back at the end, also when that comes early.
class Lifted {
public:
    Lifted(engine::SceneObject& object, engine::SceneObject& place)
        : _object(object),
          _parent(*object.Parent()),
          _siblingIndex(object.SiblingIndex()) {
        object.SetParent(place);
    }
    Lifted(const Lifted&) = delete;
    Lifted& operator=(const Lifted&) = delete;
    ~Lifted() {
        if (!_object || !_parent)
            return;
        _object->SetParent(*_parent);
        _object->SetSiblingIndex(_siblingIndex);
    }

private:
    const engine::Ref<engine::SceneObject> _object, _parent;
    const std::size_t _siblingIndex;
};

}
