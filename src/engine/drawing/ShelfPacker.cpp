/*
 * Packs rectangles from left to right into rows, each as high as the rectangle that opened it, and
 * opens a new row above the last when none suits.
 */
#include "engine/drawing/ShelfPacker.hpp"

namespace engine {

std::optional<Vector2Int> ShelfPacker::Place(Vector2Int size) {
    Shelf* best = nullptr;
    // A height of 20 takes shelves from 20 to 25, the lowest first.
    for (Shelf& shelf : _shelves)
        if (shelf.Height >= size.y && shelf.Height <= size.y * 5 / 4 && shelf.Used + size.x <= _size.x &&
            (!best || shelf.Height < best->Height))
            best = &shelf;
    if (!best) {
        const int bottom = _shelves.empty() ? 0 : _shelves.back().Bottom + _shelves.back().Height;
        if (bottom + size.y > _size.y || size.x > _size.x)
            return std::nullopt;
        best = &_shelves.emplace_back(bottom, size.y, 0);
    }
    const Vector2Int place{best->Used, best->Bottom};
    best->Used += size.x;
    return place;
}

}
