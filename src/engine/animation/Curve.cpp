/*
 * Reads a value off a cubic between two keys, from their values and slopes; a slope that a key
 * does not give is taken from its neighbours.
 */
#include "engine/animation/Curve.hpp"

#include <algorithm>

namespace engine {

float Curve::SlopeAt(std::size_t key, bool isIn) const {
    if (const auto& given = isIn ? Keys[key].In : Keys[key].Out)
        return *given;
    const Key& before = Keys[key == 0 ? 0 : key - 1];
    const Key& after = Keys[std::min(key + 1, Keys.size() - 1)];
    // From neighbour to neighbour: (0, 0), (1, 1), (2, 4) give 2 in the middle. A single key gives
    // 0.
    return after.Time > before.Time ? (after.Value - before.Value) / (after.Time - before.Time) : 0;
}

float Curve::At(float time) const {
    if (Keys.empty())
        return 0;
    const auto next = std::ranges::upper_bound(Keys, time, {}, &Key::Time);
    if (next == Keys.begin())
        return Keys.front().Value;
    if (next == Keys.end())
        return Keys.back().Value;
    const std::size_t index = std::size_t(next - Keys.begin()) - 1;
    const Key& from = Keys[index];
    const float length = next->Time - from.Time;
    const float t = (time - from.Time) / length;
    const float t2 = t * t, t3 = t2 * t;
    // Slopes are per unit of time while t runs from 0 to 1, hence the factor length. Smooth() at
    // 0.25 gives 0.15625.
    return (2 * t3 - 3 * t2 + 1) * from.Value + (t3 - 2 * t2 + t) * length * SlopeAt(index, false) +
           (3 * t2 - 2 * t3) * next->Value + (t3 - t2) * length * SlopeAt(index + 1, true);
}

}
