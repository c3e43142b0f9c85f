#pragma once

#include "engine/math/Vector.hpp"

#include <string_view>

namespace Foundation {

// Puts a vector together from the components of another, as the letters of a name say: "X0Y" is x, 0 and y.
template <class Result, class Vector>
constexpr Result Swizzled(std::string_view name, const Vector& v) {
    using Number = decltype(v.x);
    const auto component = [&](char letter) -> Number {
        if (letter == 'X')
            return v.x;
        if (letter == 'Y')
            return v.y;
        if constexpr (requires { v.z; })
            if (letter == 'Z')
                return v.z;
        return Number(letter - '0');
    };
    if constexpr (requires(Result result) { result.z; })
        return {component(name[0]), component(name[1]), component(name[2])};
    else
        return {component(name[0]), component(name[1])};
}

#define SWIZZLE(Name, From, To)                                                                              \
    static constexpr engine::To Name(const engine::From& v) { return Swizzled<engine::To>(#Name, v); }
#define SWIZZLE_BOTH(Name, From, To) SWIZZLE(Name, From, To) SWIZZLE(Name, From##Int, To##Int)

struct Vector2ToVector3 {
    SWIZZLE_BOTH(XY0, Vector2, Vector3)
    SWIZZLE_BOTH(XY1, Vector2, Vector3)
    SWIZZLE_BOTH(X1Y, Vector2, Vector3)
    SWIZZLE_BOTH(X0Y, Vector2, Vector3)
    SWIZZLE_BOTH(YX0, Vector2, Vector3)
    SWIZZLE_BOTH(YX1, Vector2, Vector3)
    SWIZZLE_BOTH(Y1X, Vector2, Vector3)
    SWIZZLE_BOTH(Y0X, Vector2, Vector3)
    static constexpr engine::Vector3 Append(engine::Vector2 v, float value) { return {v.x, v.y, value}; }
    static constexpr engine::Vector3Int Append(engine::Vector2Int v, int value) { return {v.x, v.y, value}; }
};

struct Vector3ToVector2 {
    SWIZZLE_BOTH(XY, Vector3, Vector2)
    SWIZZLE_BOTH(XZ, Vector3, Vector2)
    SWIZZLE_BOTH(YX, Vector3, Vector2)
    SWIZZLE_BOTH(YZ, Vector3, Vector2)
    SWIZZLE_BOTH(ZX, Vector3, Vector2)
    SWIZZLE_BOTH(ZY, Vector3, Vector2)
};

// The result is as large as the vector.
struct Swizzle {
#define SWIZZLE_LAST(FirstTwo)                                                                               \
    SWIZZLE(FirstTwo##X, Vector3, Vector3)                                                                   \
    SWIZZLE(FirstTwo##Y, Vector3, Vector3)                                                                   \
    SWIZZLE(FirstTwo##Z, Vector3, Vector3)
    SWIZZLE_LAST(XX)
    SWIZZLE_LAST(XY)
    SWIZZLE_LAST(XZ)
    SWIZZLE_LAST(YX)
    SWIZZLE_LAST(YY)
    SWIZZLE_LAST(YZ)
    SWIZZLE_LAST(ZX)
    SWIZZLE_LAST(ZY)
    SWIZZLE_LAST(ZZ)
#undef SWIZZLE_LAST
    SWIZZLE(XY0, Vector3, Vector3)
    SWIZZLE(XY1, Vector3, Vector3)
    SWIZZLE(XZ0, Vector3, Vector3)
    SWIZZLE(XZ1, Vector3, Vector3)
    SWIZZLE(X0Y, Vector3, Vector3)
    SWIZZLE(X1Y, Vector3, Vector3)
    SWIZZLE(X0Z, Vector3, Vector3)
    SWIZZLE(X1Z, Vector3, Vector3)

    SWIZZLE_BOTH(XY, Vector2, Vector2)
    SWIZZLE_BOTH(X0, Vector2, Vector2)
    SWIZZLE_BOTH(X1, Vector2, Vector2)
    SWIZZLE_BOTH(YX, Vector2, Vector2)
    SWIZZLE_BOTH(Y0, Vector2, Vector2)
    SWIZZLE_BOTH(Y1, Vector2, Vector2)
};

#undef SWIZZLE_BOTH
#undef SWIZZLE

}
