#pragma once

#include "engine/math/Vector.hpp"

#include <optional>
#include <vector>

namespace engine {

// Finds room for small rectangles in a large one, in rows of like height as on a shelf.
class ShelfPacker {
public:
    explicit ShelfPacker(Vector2Int size) : _size(size) {}
    std::optional<Vector2Int> Place(Vector2Int size);
    void Clear() { _shelves.clear(); }

private:
    struct Shelf {
        int Bottom = 0, Height = 0, Used = 0;
    };
    Vector2Int _size;
    std::vector<Shelf> _shelves;
};

}
