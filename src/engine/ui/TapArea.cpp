#include "engine/ui/TapArea.hpp"

#include <cmath>

namespace engine {

bool TapArea::Contains(Vector2 point) const {
    const Vector2 from = point - Offset;
    if (IsCircle)
        return from.Length() <= Size.x / 2;
    return std::abs(from.x) <= Size.x / 2 && std::abs(from.y) <= Size.y / 2;
}

}
