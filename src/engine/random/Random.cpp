/*
 * Generates random numbers from four words of state. Integer, Real and Fraction draw through the
 * virtual Bits, so a derived source that replaces it decides them all.
 */
#include "engine/random/Random.hpp"

#include <bit>
#include <random>
#include <utility>

namespace engine {

namespace {

Random* overridden = nullptr;

std::uint64_t RandomSeed() {
    std::random_device device;
    return std::uint64_t(device()) << 32 | device();
}

}

Random::Random(std::uint64_t seed) { Seed(seed); }

Random& Random::Shared() {
    static Random shared(RandomSeed());
    return overridden ? *overridden : shared;
}

void Random::Seed(std::uint64_t seed) {
    for (std::uint64_t& word : _state) { // splitmix64 spreads even small seeds over the whole state
        seed += 0x9E3779B97F4A7C15;
        std::uint64_t mixed = seed;
        mixed = (mixed ^ (mixed >> 30)) * 0xBF58476D1CE4E5B9;
        mixed = (mixed ^ (mixed >> 27)) * 0x94D049BB133111EB;
        word = mixed ^ (mixed >> 31);
    }
}

std::uint64_t Random::Bits() { // xoshiro256**
    const std::uint64_t result = std::rotl(_state[1] * 5, 7) * 9;
    const std::uint64_t shifted = _state[1] << 17;
    _state[2] ^= _state[0];
    _state[3] ^= _state[1];
    _state[1] ^= _state[2];
    _state[0] ^= _state[3];
    _state[2] ^= shifted;
    _state[3] = std::rotl(_state[3], 45);
    return result;
}

int Random::Integer(int minimum, int maximumExcluded) {
    if (maximumExcluded <= minimum)
        return minimum;
    // Counted in 64 bits, since the distance between two ints may not fit an int.
    const auto count = std::uint64_t(std::int64_t(maximumExcluded) - minimum);
    // Bits from the last, incomplete round are drawn again, or low results would come a little
    // more often. For a count of 6 this refuses the 4 highest values.
    const std::uint64_t evenLimit = UINT64_MAX - UINT64_MAX % count;
    std::uint64_t bits = Bits();
    while (bits >= evenLimit)
        bits = Bits();
    return int(minimum + std::int64_t(bits % count));
}

float Random::Real(float minimum, float maximum) {
    constexpr std::uint32_t steps = (1u << 24) - 1;
    // Uses 24 bits, which a float holds exactly. Dividing by the largest of them makes a share of
    // 1 possible.
    const float share = float(Bits() >> 40) / float(steps);
    return minimum + (maximum - minimum) * share;
}

// With 53 bits the largest result is one step of 2^-53 below 1.
double Random::Fraction() { return double(Bits() >> 11) * 0x1.0p-53; }

// Overrides may be nested, but must end in the reverse order of their beginning, as each restores
// what it found.
SharedRandomOverride::SharedRandomOverride(Random& random) : _previous(std::exchange(overridden, &random)) {}

SharedRandomOverride::~SharedRandomOverride() { overridden = _previous; }

}
