#pragma once

#include "engine/math/Vector.hpp"

#include <map>
#include <optional>

namespace engine {

// Finds room for small rectangles in a large one: each lies as low as it can on those before it.
class SkylinePacker {
public:
    explicit SkylinePacker(Vector2Int size) : _size(size), _skyline{{0, 0}} {}
    std::optional<Vector2Int> Place(Vector2Int size);

private:
    int HighestBetween(int left, int right) const;
    void Raise(int left, int right, int height);

    Vector2Int _size;
    std::map<int, int> _skyline; // how high it is taken, from each place to the next one on its right
};

}
