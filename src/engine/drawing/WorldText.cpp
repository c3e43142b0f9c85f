#include "engine/drawing/WorldText.hpp"

namespace engine {

Rect WorldText::Area() const {
    const Vector2 size = _room * UnitSize();
    return {-size.x / 2, -size.y / 2, size.x, size.y};
}

}
