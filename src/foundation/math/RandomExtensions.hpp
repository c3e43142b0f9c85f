#pragma once

#include "engine/random/Random.hpp"

#include <cmath>
#include <limits>
#include <stdexcept>
#include <utility>
#include <vector>

namespace Foundation {

// What a draw among chances came to.
template <class Entry>
struct Rolled {
    const Entry* Winner = nullptr;
    float Sum = 0; // of the chances up to the winner, or of all
    float Drawn = 0;

    explicit operator bool() const { return Winner; }
    const Entry* operator->() const { return Winner; }
};

// Draws from the game's one source of chance.
struct RandomExtensions {
    // Both ends are possible.
    static float GetRandom(float min, float max) { return engine::Random::Shared().Real(min, max); }
    static int GetRandom(int minInclusive, int maxExclusive) {
        return engine::Random::Shared().Integer(minInclusive, maxExclusive);
    }
    // Both ends are possible, in either order.
    static std::int64_t GetRandom(std::int64_t min, std::int64_t max) {
        return RandomLong(engine::Random::Shared(), min, max);
    }
    static bool GetRandom() { return GetRandom(0, 2) == 0; }

    static std::int64_t RandomLong(engine::Random& random, std::int64_t min, std::int64_t max) {
        if (max < min)
            std::swap(min, max);
        const std::uint64_t size = std::uint64_t(max) - std::uint64_t(min) + 1;
        if (size == 0 || size > std::uint64_t(std::numeric_limits<std::int64_t>::max()))
            throw std::invalid_argument(
                "Size of range between min and max must be less than or equal to Int64.MaxValue");
        const std::uint64_t evenLimit = std::numeric_limits<std::uint64_t>::max() / size * size;
        std::uint64_t bits = random.Bits();
        while (bits >= evenLimit)
            bits = random.Bits();
        return std::int64_t(std::uint64_t(min) + bits % size);
    }
    static std::int64_t PositiveModuloOrZero(std::int64_t dividend, std::int64_t divisor) {
        const std::int64_t rest = dividend % divisor;
        return rest < 0 ? rest + divisor : rest;
    }
    // With exactly so many decimal digits, from 1 to 9.
    static int GenerateRandomInt(int length) {
        const int low = int(std::pow(10, length - 1));
        return int(GetRandom(std::int64_t(low), std::int64_t(low) * 10 - 1));
    }

    // The first entry at which the sum of the chances, in percent, reaches a draw from 0 to 1; none when they
    // don't. The entries are records with a member Chance.
    template <class Entries>
    static auto PercentRoll(const Entries& entries) {
        return PercentRoll(entries, [](const auto& entry) { return entry.Chance; });
    }
    // The same over pairs of a chance and a value, which have to reach the draw.
    template <class T>
    static const T& GetScenario(const std::vector<std::pair<float, T>>& data) {
        if (const auto entry = PercentRoll(data, [](const auto& each) { return each.first; }))
            return entry->second;
        throw std::logic_error("The chances don't reach the draw");
    }

private:
    template <class Entries, class ChanceOf>
    static auto PercentRoll(const Entries& entries, const ChanceOf& chanceOf) {
        Rolled<std::remove_cvref_t<decltype(*std::begin(entries))>> rolled{.Drawn = GetRandom(0.0f, 1.0f)};
        for (const auto& entry : entries) {
            rolled.Sum += chanceOf(entry) / 100;
            if (rolled.Drawn <= rolled.Sum) {
                rolled.Winner = &entry;
                break;
            }
        }
        return rolled;
    }
};

}
