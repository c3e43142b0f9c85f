#pragma once

#include "engine/math/Vector.hpp"

namespace engine {

constexpr float DegreesToRadians = 3.14159265358979323846f / 180;

// A rotation in space. Angles are degrees; they turn about z first, then about x, then about y.
class Rotation {
public:
    constexpr Rotation() = default;
    static Rotation FromAngles(Vector3 degrees);
    static Rotation AroundZ(float degrees) { return FromAngles({0, 0, degrees}); }
    // Turns one direction onto another.
    static Rotation Between(Vector3 from, Vector3 onto);
    // The shorter way from one to the other.
    static Rotation Mix(const Rotation& from, const Rotation& to, float share);

    // Each from 0 up to 360.
    Vector3 Angles() const;
    Rotation operator*(const Rotation& first) const;
    Vector3 operator*(Vector3 vector) const;
    Rotation Inverse() const { return {-_x, -_y, -_z, _w}; }
    constexpr bool operator==(const Rotation&) const = default;

private:
    friend struct Matrix4;
    constexpr Rotation(float x, float y, float z, float w) : _x(x), _y(y), _z(z), _w(w) {}
    float _x = 0, _y = 0, _z = 0, _w = 1;
};

// Stands for a place in space with its rotation and scale, or for a camera's view. Columns lie one after
// another, as the graphics library wants them.
struct Matrix4 {
    float m[16] = {1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1};

    static Matrix4 Placed(Vector3 position, const Rotation& rotation, Vector3 scale);
    static Matrix4 Orthographic(float width, float height, float nearPlane, float farPlane);
    static Matrix4 Perspective(float verticalDegrees, float aspect, float nearPlane, float farPlane);

    Matrix4 operator*(const Matrix4& other) const;
    // A point, also through a perspective.
    Vector3 Point(Vector3 point) const;
    Vector3 Direction(Vector3 direction) const;
    Matrix4 Inverse() const;
    bool operator==(const Matrix4&) const = default;
};

}
