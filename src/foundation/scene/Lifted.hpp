#pragma once

#include "engine/scene/SceneObject.hpp"

namespace Foundation {

// Puts an object into another place of the screen, as large as it is, and brings it back at the end, also
// when that comes early.
class Lifted {
public:
    Lifted(engine::SceneObject& object, engine::SceneObject& place)
        : _object(object),
          _parent(*object.Parent()),
          _siblingIndex(object.SiblingIndex()),
          _sizeDelta(object.Rect()->SizeDelta()) {
        const engine::Vector2 size = object.Rect()->Size();
        object.SetParent(place);
        object.Rect()->SetSize(size); // it may have followed its parent's
    }
    Lifted(const Lifted&) = delete;
    Lifted& operator=(const Lifted&) = delete;
    ~Lifted() {
        if (!_object)
            return;
        if (!_parent) {
            _object->Destroy(); // its place has gone meanwhile
            return;
        }
        _object->SetParent(*_parent);
        _object->SetSiblingIndex(_siblingIndex);
        _object->Rect()->SetSizeDelta(_sizeDelta);
    }

private:
    const engine::Ref<engine::SceneObject> _object, _parent;
    const std::size_t _siblingIndex;
    const engine::Vector2 _sizeDelta;
};

}
