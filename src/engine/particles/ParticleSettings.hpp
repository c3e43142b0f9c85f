#pragma once

#include "engine/drawing/Sprite.hpp"
#include "engine/math/Color.hpp"

#include <vector>

namespace engine {

// Each particle draws its value between the two.
struct ValueRange {
    float Min = 0, Max = 0;
    constexpr ValueRange() = default;
    constexpr ValueRange(float value) : Min(value), Max(value) {}
    constexpr ValueRange(float min, float max) : Min(min), Max(max) {}
};
BOOST_DESCRIBE_STRUCT(ValueRange, (), (Min, Max))

// So many particles at once, again after each interval until all cycles are done.
struct ParticleBurst {
    float Time = 0;
    int Count = 10;
    int Cycles = 1;
    float Interval = 0.1f;
};
BOOST_DESCRIBE_STRUCT(ParticleBurst, (), (Time, Count, Cycles, Interval))

// A value at a moment of a particle's life, from 0 to 1.
struct SizeKey {
    float Time = 0;
    float Size = 1;
};
BOOST_DESCRIBE_STRUCT(SizeKey, (), (Time, Size))
struct ColorKey {
    float Time = 0;
    engine::Color Color;
};
BOOST_DESCRIBE_STRUCT(ColorKey, (), (Time, Color))

// What a particle system does, as data. Lengths are canvas units, in the world too; times are seconds, angles
// degrees.
struct ParticleSettings {
    // The pictures of a particle; several are played one after another over its life, or one is drawn by lot.
    std::vector<SpriteHandle> Sprites;
    bool PicksOneSprite = false;
    // How often the pictures are played through in a life.
    float SpriteCycles = 1;
    bool IsAdditive = false;

    float Duration = 1;
    bool IsLooping = false;
    float StartDelay = 0;
    float SimulationSpeed = 1;
    int MaximumCount = 200;
    float ParticlesPerSecond = 0;
    std::vector<ParticleBurst> Bursts;

    // Particles begin somewhere in an ellipse of this size and fly off in a direction, 90 is up, or out to
    // both sides of it.
    Vector2 Area;
    float Direction = 90;
    float Spread = 360;
    ValueRange Lifetime{1};
    ValueRange Speed{100};
    ValueRange Size{50};
    ValueRange Angle{0};
    // Degrees a second.
    ValueRange Spin{0};
    Vector2 Gravity;
    // The share of its speed that a particle loses in a second.
    float Drag = 0;

    std::vector<SizeKey> SizeOverLife;
    std::vector<ColorKey> ColorOverLife;
};
BOOST_DESCRIBE_STRUCT(ParticleSettings, (),
                      (Sprites, PicksOneSprite, SpriteCycles, IsAdditive, Duration, IsLooping, StartDelay,
                       SimulationSpeed, MaximumCount, ParticlesPerSecond, Bursts, Area, Direction, Spread,
                       Lifetime, Speed, Size, Angle, Spin, Gravity, Drag, SizeOverLife, ColorOverLife))

}
