/*
 * Puts each rectangle at the lowest spot that begins at a step of the skyline, the leftmost on a
 * tie, then raises the skyline to its top.
 */
#include "engine/drawing/SkylinePacker.hpp"

#include <algorithm>

namespace engine {

std::optional<Vector2Int> SkylinePacker::Place(Vector2Int size) {
    std::optional<Vector2Int> best;
    for (const auto& [left, height] : _skyline) {
        if (left + size.x > _size.x)
            break;
        const int bottom = HighestBetween(left, left + size.x);
        if (bottom + size.y <= _size.y && (!best || bottom < best->y))
            best = {left, bottom};
    }
    if (best)
        Raise(best->x, best->x + size.x, best->y + size.y);
    return best;
}

int SkylinePacker::HighestBetween(int left, int right) const {
    int highest = 0;
    for (auto step = _skyline.find(left); step != _skyline.end() && step->first < right; ++step)
        highest = std::max(highest, step->second);
    return highest;
}

void SkylinePacker::Raise(int left, int right, int height) {
    // Read before the erase, which may take away the step that reaches beyond right. Raising 0 to
    // 30 to 10 on an empty skyline gives the steps 0:10 and 30:0.
    const int heightBeyond = std::prev(_skyline.upper_bound(right))->second;
    _skyline.erase(_skyline.lower_bound(left), _skyline.lower_bound(right));
    _skyline[left] = height;
    if (right < _size.x)
        _skyline.try_emplace(right, heightBeyond);
}

}
