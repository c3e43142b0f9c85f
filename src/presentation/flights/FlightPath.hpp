#pragma once

#include "engine/math/Vector.hpp"

namespace Presentation {

// How icons burst out of a place and fly to another, one after the other. Lengths are canvas units, times
// seconds.
struct FlightSettings {
    // A single burst has one.
    int IconsPerBurst = 2;
    float Size = 96;
    // The share of its size with which an icon arrives.
    float LastSize = 0.6f;
    // How far the icons burst apart.
    engine::Vector2 Spread{230, 200};
    float PopInterval = 0.012f;
    float PopSeconds = 0.32f;
    float HoverSeconds = 0.08f;
    float FlyInterval = 0.035f;
    float FlySeconds = 0.5f;
    // How far the way bends to the side, as a share of its length.
    float Bow = 0.3f;
};
BOOST_DESCRIBE_STRUCT(FlightSettings, (),
                      (IconsPerBurst, Size, LastSize, Spread, PopInterval, PopSeconds, HoverSeconds,
                       FlyInterval, FlySeconds, Bow))

// The way of one icon among those that fly together.
class FlightPath {
public:
    struct Moment {
        engine::Vector2 Position;
        float Scale = 0; // 0 before it bursts out and after it has landed
        bool IsFlying = false;
    };

    FlightPath(const FlightSettings& settings, int index, int count)
        : _settings(&settings),
          _index(float(index)),
          _count(float(count)) {}

    float LandingTime() const;
    Moment At(float time, engine::Vector2 from, engine::Vector2 to) const;

private:
    float PopTime() const { return _index * _settings->PopInterval; }
    engine::Vector2 BurstOffset() const;

    const FlightSettings* _settings;
    float _index, _count;
};

}
