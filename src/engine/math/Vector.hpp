/*
 * Provides the small value types for places, sizes and rectangles, with free functions for mixing,
 * scaling and products. They start at zero and are described to Boost, so their members can be
 * listed by reflection. Arithmetic returns new values and can run at compile time; the lengths,
 * which use hypot, are calculated at run time.
 */
#pragma once

#include "engine/reflection/Describe.hpp"

#include <cmath>
#include <cstdint>

namespace engine {

struct Vector2 {
    float x = 0, y = 0;

    // Compares exactly, without tolerance: results that differ by a rounding error are unequal,
    // and a NaN is unequal even to itself.
    constexpr bool operator==(const Vector2&) const = default;
    constexpr Vector2 operator+(Vector2 other) const { return {x + other.x, y + other.y}; }
    constexpr Vector2 operator-(Vector2 other) const { return {x - other.x, y - other.y}; }
    constexpr Vector2 operator-() const { return {-x, -y}; }
    constexpr Vector2 operator*(float factor) const { return {x * factor, y * factor}; }
    // The divisor is not checked; 0 gives infinities or NaN, so callers test it first, as
    // Normalized does with a length.
    constexpr Vector2 operator/(float divisor) const { return {x / divisor, y / divisor}; }
    constexpr Vector2& operator+=(Vector2 other) { return *this = *this + other; }
    constexpr Vector2& operator-=(Vector2 other) { return *this = *this - other; }
    constexpr Vector2& operator*=(float factor) { return *this = *this * factor; }
    // hypot avoids the overflow that squaring very large sides could cause.
    float Length() const { return std::hypot(x, y); }
};
BOOST_DESCRIBE_STRUCT(Vector2, (), (x, y))

// x points right, y up and z away from the viewer.
struct Vector3 {
    float x = 0, y = 0, z = 0;

    constexpr Vector3() = default;
    // Lets a flat place such as {3, 4} be written without z, which is then 0.
    constexpr Vector3(float x, float y, float z = 0) : x(x), y(y), z(z) {}
    // Explicit, so that a Vector2 does not turn into a Vector3 unnoticed where one is passed.
    constexpr explicit Vector3(Vector2 xy, float z = 0) : x(xy.x), y(xy.y), z(z) {}
    static constexpr Vector3 One() { return {1, 1, 1}; }
    static constexpr Vector3 All(float value) { return {value, value, value}; }

    constexpr bool operator==(const Vector3&) const = default;
    constexpr Vector3 operator+(Vector3 other) const { return {x + other.x, y + other.y, z + other.z}; }
    constexpr Vector3 operator-(Vector3 other) const { return {x - other.x, y - other.y, z - other.z}; }
    constexpr Vector3 operator-() const { return {-x, -y, -z}; }
    constexpr Vector3 operator*(float factor) const { return {x * factor, y * factor, z * factor}; }
    constexpr Vector3 operator/(float divisor) const { return {x / divisor, y / divisor, z / divisor}; }
    constexpr Vector3& operator+=(Vector3 other) { return *this = *this + other; }
    constexpr Vector3& operator-=(Vector3 other) { return *this = *this - other; }
    constexpr Vector3& operator*=(float factor) { return *this = *this * factor; }
    constexpr Vector2 XY() const { return {x, y}; }
    float Length() const { return std::hypot(x, y, z); }
};
BOOST_DESCRIBE_STRUCT(Vector3, (), (x, y, z))

struct Vector4 {
    // The members have no fixed meaning: a layout's padding uses them as left, top, right and
    // bottom.
    float x = 0, y = 0, z = 0, w = 0;

    constexpr bool operator==(const Vector4&) const = default;
    constexpr Vector4 operator+(Vector4 other) const {
        return {x + other.x, y + other.y, z + other.z, w + other.w};
    }
    constexpr Vector4 operator-(Vector4 other) const {
        return {x - other.x, y - other.y, z - other.z, w - other.w};
    }
    constexpr Vector4 operator*(float factor) const {
        return {x * factor, y * factor, z * factor, w * factor};
    }
};
BOOST_DESCRIBE_STRUCT(Vector4, (), (x, y, z, w))

struct Vector2Int {
    // Whole numbers with comparison alone; arithmetic is left to the float types.
    std::int32_t x = 0, y = 0;
    constexpr bool operator==(const Vector2Int&) const = default;
};
BOOST_DESCRIBE_STRUCT(Vector2Int, (), (x, y))

struct Vector3Int {
    std::int32_t x = 0, y = 0, z = 0;
    constexpr bool operator==(const Vector3Int&) const = default;
};
BOOST_DESCRIBE_STRUCT(Vector3Int, (), (x, y, z))

constexpr float Mix(float from, float to, float share) { return from + (to - from) * share; }
// The share is not limited to 0 to 1: mixing 0 and 10 by 1.5 gives 15, beyond the end.
constexpr Vector2 Mix(Vector2 from, Vector2 to, float share) { return from + (to - from) * share; }
constexpr Vector3 Mix(Vector3 from, Vector3 to, float share) { return from + (to - from) * share; }
// Multiplies side by side under a name of its own, so that the * operator of vectors keeps to a
// single factor.
constexpr Vector2 Scaled(Vector2 a, Vector2 b) { return {a.x * b.x, a.y * b.y}; }
constexpr Vector3 Scaled(Vector3 a, Vector3 b) { return {a.x * b.x, a.y * b.y, a.z * b.z}; }
// For two vectors of length 1 this is the cosine of the angle between them, which
// Rotation::Between builds on.
constexpr float Dot(Vector3 a, Vector3 b) { return a.x * b.x + a.y * b.y + a.z * b.z; }
// Stands at right angles to both, and swapping the two flips its sign: x with y gives z, y with x
// gives -z. Parallel vectors give zero, so there is no axis to be had from them.
constexpr Vector3 Cross(Vector3 a, Vector3 b) {
    return {a.y * b.z - a.z * b.y, a.z * b.x - a.x * b.z, a.x * b.y - a.y * b.x};
}

// A rectangle by its lower left corner and its size.
struct Rect {
    // With y pointing up, Min is the lower left and Max the upper right corner, as long as neither
    // side is negative.
    float x = 0, y = 0, width = 0, height = 0;

    constexpr bool operator==(const Rect&) const = default;
    constexpr Vector2 Min() const { return {x, y}; }
    constexpr Vector2 Max() const { return {x + width, y + height}; }
    constexpr Vector2 Center() const { return {x + width / 2, y + height / 2}; }
    constexpr Vector2 Size() const { return {width, height}; }
    // All four edges belong to the rectangle, so {10, 5} lies in both of two neighbours that meet
    // at x = 10. A rectangle with a negative side contains nothing.
    constexpr bool Contains(Vector2 point) const {
        return point.x >= x && point.y >= y && point.x <= x + width && point.y <= y + height;
    }
};
BOOST_DESCRIBE_STRUCT(Rect, (), (x, y, width, height))

}
