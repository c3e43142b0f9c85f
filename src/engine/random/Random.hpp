#pragma once

#include <cstdint>

namespace engine {

// Where all chance comes from. One seed gives one game, on every machine; a test may derive from it and say
// each draw.
class Random {
public:
    explicit Random(std::uint64_t seed);
    virtual ~Random() = default;

    // The source that the whole game draws from.
    static Random& Shared();
    void Seed(std::uint64_t seed);

    // 64 random bits: everything below is made from them.
    virtual std::uint64_t Bits();

    // From the minimum up to, but without, the maximum; equal ends give that value.
    int Integer(int minimum, int maximumExcluded);
    // Both ends are possible.
    float Real(float minimum, float maximum);
    // From 0 up to, but without, 1.
    double Fraction();

private:
    std::uint64_t _state[4];
};

// Makes another source the shared one for as long as this value lives.
class SharedRandomOverride {
public:
    explicit SharedRandomOverride(Random& random);
    SharedRandomOverride(const SharedRandomOverride&) = delete;
    SharedRandomOverride& operator=(const SharedRandomOverride&) = delete;
    ~SharedRandomOverride();

private:
    Random* _previous;
};

}
