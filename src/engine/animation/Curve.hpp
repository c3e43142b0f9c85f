#pragma once

#include "engine/reflection/Reflection.hpp"

namespace engine {

// A curve through keys, drawn as data: shapes counts, flights and scales.
class Curve {
public:
    struct Key {
        float Time = 0;
        float Value = 0;
        // The slopes before and after the key; without them the curve runs smoothly through its neighbours.
        std::optional<float> In, Out;
    };

    Curve() = default;
    explicit Curve(std::vector<Key> keys) : Keys(std::move(keys)) {}
    // From (0, 0) to (1, 1), slow at both ends.
    static Curve Smooth() { return Curve({{0, 0, 0, 0}, {1, 1, 0, 0}}); }

    // Before the first and after the last key the value stays.
    float At(float time) const;
    float Duration() const { return Keys.empty() ? 0 : Keys.back().Time; }
    bool IsEmpty() const { return Keys.empty(); }

    std::vector<Key> Keys;

private:
    float SlopeAt(std::size_t key, bool isIn) const;
};
BOOST_DESCRIBE_STRUCT(Curve::Key, (), (Time, Value, In, Out))
BOOST_DESCRIBE_STRUCT(Curve, (), (Keys))

}
