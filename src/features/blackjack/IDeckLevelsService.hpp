#pragma once

#include "engine/drawing/Sprite.hpp"
#include "engine/math/Color.hpp"

#include <cstdint>

namespace Features::BlackJack {

// The bet: the energy that a draw costs and the factor of what it pays.
class IDeckLevelsService {
public:
    virtual ~IDeckLevelsService() = default;
    virtual std::int64_t GetMultipliedValue(std::int64_t val) const = 0;
    virtual std::int64_t GetMultiplier() const = 0;
    virtual bool IsDefaultMultiplier() const = 0;
    virtual int GetFoldCardsMultiplier() const = 0;
    virtual engine::SpriteHandle GetNextDeckSprite(bool isMaxLevel) const = 0;
    virtual engine::Color GetNextButtonColor(bool isMaxLevel) const = 0;
};

}
