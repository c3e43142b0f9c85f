#pragma once

#include "engine/math/Vector.hpp"

#include <vector>

namespace Features::Collections {

// More lie in two rows, the larger half below.
inline constexpr std::size_t MostCardsInOneRow = 3;

// Where the cards of a chest lie: up to three in a fan, more in two.
struct CardPlace {
    engine::Vector2 Position; // from the middle of all
    float Angle = 0;          // degrees
    float Scale = 1;
    bool operator==(const CardPlace&) const = default;
};
std::vector<CardPlace> CardsFan(std::size_t count);
// While the booster StampsFestival runs, they lie straight and in rows, as on a sheet of stamps.
std::vector<CardPlace> CardsGrid(std::size_t count);

}
