#pragma once

#include "engine/scene/SceneObject.hpp"
#include "engine/scene/World.hpp"
#include "engine/tasks/FrameLoop.hpp"

namespace Foundation {

// Draws an object with another place of the screen, such as above a shade, and brings it back at the end,
// also when that comes early. It stays where it was seen: the frame that holds it meanwhile lies over its
// parent, also in a window of another shape.
class Lifted {
public:
    Lifted(engine::SceneObject& object, engine::SceneObject& place)
        : _object(object),
          _parent(*object.Parent()),
          _siblingIndex(object.SiblingIndex()),
          _frame(object.GetWorld().CreateRect("Lifted", place)) {
        FollowParent();
        object.SetParent(*_frame, engine::Placement::KeepLocal);
        _following =
            engine::FrameLoop::Current().Every(engine::FramePoint::LateUpdate, [this] { FollowParent(); });
    }
    Lifted(const Lifted&) = delete;
    Lifted& operator=(const Lifted&) = delete;
    ~Lifted() {
        if (_object && _parent) {
            _object->SetParent(*_parent, engine::Placement::KeepLocal);
            _object->SetSiblingIndex(_siblingIndex);
        }
        if (_frame)
            _frame->Destroy(); // with the object, when its place has gone meanwhile
    }

private:
    void FollowParent() const {
        if (!_parent || !_frame)
            return;
        const engine::RectTransform& home = *_parent->Rect();
        engine::RectTransform& frame = *_frame->Rect();
        frame.SetPivot(home.Pivot());
        frame.SetSizeDelta(home.Size());
        frame.SetPosition(home.Position());
        frame.SetLocalScale(engine::Vector3::All(home.WorldScale().x / frame.Parent()->WorldScale().x));
    }

    const engine::Ref<engine::SceneObject> _object, _parent;
    const std::size_t _siblingIndex;
    const engine::Ref<engine::SceneObject> _frame;
    engine::Subscription _following;
};

}
