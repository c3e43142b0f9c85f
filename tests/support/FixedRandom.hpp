#pragma once

#include "engine/random/Random.hpp"

#include <vector>

// Says what the game draws while it lives; the last draw holds for all that follow.
class FixedRandom final : engine::Random {
public:
    struct Draw {
        std::uint64_t Bits;
    };
    // An integer draw that is this far above its minimum.
    static constexpr Draw Number(std::uint64_t number) { return {number}; }
    // A real draw at this share, from 0 to 1, of its range.
    static constexpr Draw Share(double share) { return {std::uint64_t(share * ((1 << 24) - 1)) << 40}; }

    explicit FixedRandom(std::vector<Draw> draws) : Random(0), _draws(std::move(draws)) {}

private:
    std::uint64_t Bits() override {
        const std::uint64_t bits = _draws[_next].Bits;
        _next = std::min(_next + 1, _draws.size() - 1);
        return bits;
    }

    std::vector<Draw> _draws;
    std::size_t _next = 0;
    engine::SharedRandomOverride _override{*this};
};
