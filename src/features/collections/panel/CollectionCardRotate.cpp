#include "features/collections/panel/CollectionCardRotate.hpp"

#include <algorithm>

namespace Features::Collections {

using namespace engine;

void CollectionCardRotate::OnDrag(const PointerEvent& event) {
    _return.Kill();
    const Vector2 way = (event.Screen - event.PressedAt) * _rotationSpeed; // with y pointing down
    GetTransform().SetWorldRotation(
        Rotation::FromAngles({std::clamp(-way.y, -_maxRotation, _maxRotation),
                              std::clamp(-way.x, -_maxRotation, _maxRotation), 0}));
}

void CollectionCardRotate::OnEndDrag(const PointerEvent&) {
    const Rotation tilted = GetTransform().WorldRotation();
    _return = Change<float>([] { return 0.0f; },
                            [this, tilted](const float& share) {
                                GetTransform().SetWorldRotation(Rotation::Mix(tilted, {}, share));
                            },
                            1, _returnSpeed)
                  .LinkTo(*this)
                  .SetEase(Ease::OutBack);
}

}
