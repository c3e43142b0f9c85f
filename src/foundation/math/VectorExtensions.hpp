#pragma once

#include "engine/math/Vector.hpp"
#include "foundation/math/RandomExtensions.hpp"

#include <algorithm>
#include <iterator>
#include <optional>

namespace Foundation {

// Component by component, for vectors of any size.
struct VectorExtensions {
    template <class Vector>
    static constexpr Vector Multiply(const Vector& a, const Vector& b) {
        return Each([](float a, float b) { return a * b; }, a, b);
    }
    template <class Vector>
    static constexpr Vector Divide(const Vector& a, const Vector& b) {
        return Each([](float a, float b) { return a / b; }, a, b);
    }
    template <class Vector>
    static Vector Abs(const Vector& v) {
        return Each([](float value) { return std::abs(value); }, v);
    }
    // The lower limit wins when the two are the wrong way round.
    template <class Vector>
    static constexpr Vector Clamp(const Vector& source, const Vector& a, const Vector& b) {
        return Each([](float value, float a, float b) { return value < a   ? a
                                                               : value > b ? b
                                                                           : value; },
                    source, a, b);
    }
    // Each component has a share of its own.
    template <class Vector>
    static constexpr Vector Lerp(const Vector& a, const Vector& b, const Vector& t) {
        return Each([](float a, float b, float t) { return engine::Mix(a, b, std::clamp(t, 0.0f, 1.0f)); }, a,
                    b, t);
    }
    template <class Vector>
    static constexpr Vector LerpUnclamped(const Vector& a, const Vector& b, const Vector& t) {
        return Each([](float a, float b, float t) { return engine::Mix(a, b, t); }, a, b, t);
    }
    // The rest has the sign of the dividend; a divisor of 0 changes nothing.
    static constexpr engine::Vector2Int Modulo(engine::Vector2Int a, int b) {
        if (b == 0)
            return a;
        return {int(std::int64_t(a.x) % b), int(std::int64_t(a.y) % b)};
    }

    static engine::Vector3 CalculateCenter(const std::vector<engine::Vector3>& points) {
        engine::Vector3 sum;
        for (const engine::Vector3& point : points)
            sum += point;
        return points.empty() ? sum : sum / float(points.size());
    }
    static constexpr engine::Vector3 Change3(engine::Vector3 v, std::optional<float> x = {},
                                             std::optional<float> y = {}, std::optional<float> z = {}) {
        return {x.value_or(v.x), y.value_or(v.y), z.value_or(v.z)};
    }

    // Of a list of equally long lists.
    template <class Grid>
    static constexpr engine::Vector2Int GetSize(const Grid& grid) {
        const int count = int(std::size(grid));
        return {count, count == 0 ? 0 : int(std::size(grid[0]))};
    }
    static constexpr int PositionToIndex(engine::Vector2Int gridSize, engine::Vector2Int pos) {
        return int(std::int64_t(pos.y) * gridSize.x + pos.x);
    }
    static constexpr engine::Vector2Int IndexToPosition(engine::Vector2Int gridSize, int index) {
        if (gridSize.x == 0)
            return {index, 0};
        return {int(std::int64_t(index) % gridSize.x), int(std::int64_t(index) / gridSize.x)};
    }

    // Between the components of the vector, both included.
    static float GetRandom(engine::Vector2 v) { return RandomExtensions::GetRandom(v.x, v.y); }
    // The upper end is left out unless it is included.
    static int GetRandom(engine::Vector2Int v, bool inclusive = false) {
        return inclusive ? int(RandomExtensions::GetRandom(std::int64_t(v.x), std::int64_t(v.y)))
                         : RandomExtensions::GetRandom(v.x, v.y);
    }

    // The place on a circle in the direction of v. The slice cuts off the circle's top: at 1 nothing of it,
    // at 0 all that lies above the mirrored place.
    static engine::Vector2 ClampVerticalInsideSlicedCircle(engine::Vector2 v, float sliceOffset,
                                                           float radius) {
        const float length = v.Length();
        engine::Vector2 place = length > 1e-5f ? v / length * radius : engine::Vector2();
        const float height = std::abs(place.y);
        place.y = std::min(place.y, std::clamp(sliceOffset, 0.0f, 1.0f) * 2 * height - height);
        return place;
    }
    // The same with the slice at the right.
    static engine::Vector2 ClampHorizontalInsideSlicedCircle(engine::Vector2 v, float sliceOffset,
                                                             float radius) {
        const engine::Vector2 turned = ClampVerticalInsideSlicedCircle({v.y, v.x}, sliceOffset, radius);
        return {turned.y, turned.x};
    }

private:
    template <class Function, class Vector, class... Others>
    static constexpr Vector Each(Function function, const Vector& first, const Others&... others) {
        Vector result;
        result.x = function(first.x, others.x...);
        result.y = function(first.y, others.y...);
        if constexpr (requires { first.z; })
            result.z = function(first.z, others.z...);
        if constexpr (requires { first.w; })
            result.w = function(first.w, others.w...);
        return result;
    }
};

}
