/*
 * Calculates rotations as quaternions and places or camera views as four by four matrices. Angles
 * become a quaternion in FromAngles and are read back by Angles; Placed turns a quaternion into a
 * matrix together with position and scale. In products of either kind the right side acts first.
 * The formulas for turning vectors and filling matrices expect quaternions of length 1.
 */
#include "engine/math/Rotation.hpp"

#include <algorithm>
#include <array>
#include <utility>

namespace engine {

namespace {

// A vector of almost no length becomes zero instead of being divided by nearly nothing.
Vector3 Normalized(Vector3 vector) {
    const float length = vector.Length();
    return length > 1e-12f ? vector / length : Vector3();
}

// fmod keeps the sign, so -90 needs a full turn added to become 270. Values a hair below 360
// become 0, or a rounding error of -0.00001 would read as almost a full turn.
float FullCircle(float radians) {
    const float degrees = std::fmod(radians / DegreesToRadians, 360.0f);
    const float positive = degrees < 0 ? degrees + 360 : degrees;
    return positive > 359.9999f ? 0 : positive;
}

}

Rotation Rotation::FromAngles(Vector3 degrees) {
    const auto half = degrees * (DegreesToRadians / 2);
    const Rotation x{std::sin(half.x), 0, 0, std::cos(half.x)};
    const Rotation y{0, std::sin(half.y), 0, std::cos(half.y)};
    const Rotation z{0, 0, std::sin(half.z), std::cos(half.z)};
    // The rightmost factor turns first, hence z, x, y; Angles undoes exactly this order, so the
    // two must change together.
    return y * x * z;
}

// The cross product with 1 + cosine as w, brought to length 1, is the rotation by the angle
// between the two, without any trigonometry. If either vector is zero, the result is no rotation.
Rotation Rotation::Between(Vector3 from, Vector3 onto) {
    const Vector3 a = Normalized(from), b = Normalized(onto);
    const float cosine = Dot(a, b);
    // For opposite directions both the cross product and w vanish and could not be normalized. The
    // axis is made with x, or with y when the direction lies too close to x.
    if (cosine < -0.99999f) { // half a turn about any axis across
        const Vector3 axis = Normalized(std::abs(a.x) < 0.9f ? Cross(a, {1, 0, 0}) : Cross(a, {0, 1, 0}));
        return {axis.x, axis.y, axis.z, 0};
    }
    const Vector3 axis = Cross(a, b);
    const float w = 1 + cosine;
    const float length = std::sqrt(Dot(axis, axis) + w * w);
    return {axis.x / length, axis.y / length, axis.z / length, w / length};
}

Rotation Rotation::Mix(const Rotation& from, const Rotation& to, float share) {
    const float cosine = from._x * to._x + from._y * to._y + from._z * to._z + from._w * to._w;
    // A quaternion and its negative are the same rotation; flipping one when the cosine is
    // negative takes the shorter way.
    const float sign = cosine < 0 ? -1.0f : 1.0f;
    float a = 1 - share, b = share;
    // For nearly equal rotations the sine of the angle approaches 0, so the plain shares are used
    // instead of dividing by it.
    if (std::abs(cosine) < 0.9995f) {
        const float angle = std::acos(std::abs(cosine));
        a = std::sin((1 - share) * angle) / std::sin(angle);
        b = std::sin(share * angle) / std::sin(angle);
    }
    b *= sign;
    return {a * from._x + b * to._x, a * from._y + b * to._y, a * from._z + b * to._z,
            a * from._w + b * to._w};
}

// asin yields x between -90 and 90, so other angles may come back than went in, for the same
// rotation: {120, 0, 0} reads as {60, 180, 180}.
Vector3 Rotation::Angles() const {
    // Rounding can push the sine slightly past 1, where asin has no result.
    const float sineX = std::clamp(2 * (_w * _x - _y * _z), -1.0f, 1.0f);
    // With x at a quarter turn up or down, y and z turn about the same axis and cannot be told
    // apart, so y takes the whole turn and z is 0.
    if (std::abs(sineX) > 0.99999f)
        return {FullCircle(std::asin(sineX)), FullCircle(2 * std::atan2(_y, _w)), 0};
    return {FullCircle(std::asin(sineX)),
            FullCircle(std::atan2(2 * (_w * _y + _x * _z), 1 - 2 * (_x * _x + _y * _y))),
            FullCircle(std::atan2(2 * (_w * _z + _x * _y), 1 - 2 * (_x * _x + _z * _z)))};
}

Rotation Rotation::operator*(const Rotation& b) const {
    return {_w * b._x + _x * b._w + _y * b._z - _z * b._y, _w * b._y + _y * b._w + _z * b._x - _x * b._z,
            _w * b._z + _z * b._w + _x * b._y - _y * b._x, _w * b._w - _x * b._x - _y * b._y - _z * b._z};
}

Vector3 Rotation::operator*(Vector3 vector) const {
    const Vector3 axis{_x, _y, _z};
    const Vector3 twist = Cross(axis, vector) * 2;
    return vector + twist * _w + Cross(axis, twist);
}

// The first three columns are the turned axes, each times its scale, and the last is the position:
// a point is scaled, then turned, then moved.
Matrix4 Matrix4::Placed(Vector3 position, const Rotation& r, Vector3 scale) {
    const float x = r._x, y = r._y, z = r._z, w = r._w;
    return {{(1 - 2 * (y * y + z * z)) * scale.x, 2 * (x * y + w * z) * scale.x,
             2 * (x * z - w * y) * scale.x, 0, 2 * (x * y - w * z) * scale.y,
             (1 - 2 * (x * x + z * z)) * scale.y, 2 * (y * z + w * x) * scale.y, 0,
             2 * (x * z + w * y) * scale.z, 2 * (y * z - w * x) * scale.z,
             (1 - 2 * (x * x + y * y)) * scale.z, 0, position.x, position.y, position.z, 1}};
}

// Maps the near plane to -1 and the far plane to 1: with planes 1 and 11, z = 11 gives 2.2 - 1.2 =
// 1. Width, height and the distance between the planes must not be 0.
Matrix4 Matrix4::Orthographic(float width, float height, float nearPlane, float farPlane) {
    const float depth = farPlane - nearPlane;
    return {{2 / width, 0, 0, 0, 0, 2 / height, 0, 0, 0, 0, 2 / depth, 0, 0, 0,
             -(farPlane + nearPlane) / depth, 1}};
}

// The 1 in the third column copies z into w, and the division by w in Point makes distant things
// smaller. With planes 1 and 3, z = 3 gives (2 * 3 - 3) / 3 = 1 and z = 1 gives -1.
Matrix4 Matrix4::Perspective(float verticalDegrees, float aspect, float nearPlane, float farPlane) {
    const float zoom = 1 / std::tan(verticalDegrees * DegreesToRadians / 2);
    const float depth = farPlane - nearPlane;
    return {{zoom / aspect, 0, 0, 0, 0, zoom, 0, 0, 0, 0, (farPlane + nearPlane) / depth, 1, 0, 0,
             -2 * farPlane * nearPlane / depth, 0}};
}

Matrix4 Matrix4::operator*(const Matrix4& other) const {
    Matrix4 product;
    for (int column = 0; column < 4; ++column)
        for (int row = 0; row < 4; ++row) {
            float sum = 0;
            for (int k = 0; k < 4; ++k)
                sum += m[k * 4 + row] * other.m[column * 4 + k];
            product.m[column * 4 + row] = sum;
        }
    return product;
}

Vector3 Matrix4::Point(Vector3 p) const {
    const float w = m[3] * p.x + m[7] * p.y + m[11] * p.z + m[15];
    const Vector3 point{m[0] * p.x + m[4] * p.y + m[8] * p.z + m[12],
                        m[1] * p.x + m[5] * p.y + m[9] * p.z + m[13],
                        m[2] * p.x + m[6] * p.y + m[10] * p.z + m[14]};
    // Matrices from Placed give w = 1 and need no division; w = 0, a point level with the camera,
    // is returned undivided.
    return w == 1 || w == 0 ? point : point / w;
}

// Leaves out the position column, so moving has no effect, but scale still changes the length.
Vector3 Matrix4::Direction(Vector3 d) const {
    return {m[0] * d.x + m[4] * d.y + m[8] * d.z, m[1] * d.x + m[5] * d.y + m[9] * d.z,
            m[2] * d.x + m[6] * d.y + m[10] * d.z};
}

Matrix4 Matrix4::Inverse() const { // by elimination with the largest pivot; a flat matrix gives the identity
    // The left half holds the matrix and the right half the identity; the steps that turn the left
    // into the identity turn the right into the inverse. Doubles keep rounding errors small on the
    // way.
    std::array<std::array<double, 8>, 4> rows{};
    for (int row = 0; row < 4; ++row) {
        for (int column = 0; column < 4; ++column)
            rows[row][column] = m[column * 4 + row];
        rows[row][4 + row] = 1;
    }
    for (int step = 0; step < 4; ++step) {
        const auto pivot =
            std::max_element(rows.begin() + step, rows.end(), [&](const auto& a, const auto& b) {
                return std::abs(a[step]) < std::abs(b[step]);
            });
        if (std::abs((*pivot)[step]) < 1e-18)
            return {};
        std::swap(*pivot, rows[step]);
        const double divisor = rows[step][step];
        for (double& value : rows[step])
            value /= divisor;
        for (int row = 0; row < 4; ++row) {
            // Copied because the inner loop changes this very cell before it reaches the later
            // columns.
            const double factor = rows[row][step];
            if (row != step && factor != 0)
                for (int column = 0; column < 8; ++column)
                    rows[row][column] -= factor * rows[step][column];
        }
    }
    Matrix4 inverse;
    for (int row = 0; row < 4; ++row)
        for (int column = 0; column < 4; ++column)
            inverse.m[column * 4 + row] = float(rows[row][4 + column]);
    return inverse;
}

}
