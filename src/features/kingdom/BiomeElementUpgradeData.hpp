#pragma once

#include "engine/reflection/Describe.hpp"

#include <algorithm>
#include <optional>
#include <string>
#include <vector>

namespace Features::Kingdom {

// One building of the current kingdom.
struct BiomeElementUpgradeData {
    int Index = 0;
    // -1 before it is built.
    int Level = -1;
    int MaxLevel = 0;
    bool IsBroken = false;
    // By level, as they were when the player came to the kingdom.
    std::vector<int> Prices;
    // Who broke it; none while it stands.
    std::optional<std::string> DestroyerId;

    // Below 1 while buildings are cheaper. Never saved.
    float PriceMultiplier = 1;

    bool OnMaxLevel() const { return Level == MaxLevel; }
    int PriceForNextLevel() const { return PriceOf(OnMaxLevel() ? Level : Level + 1); }
    // Of a broken building: what the level that it has lost was worth.
    int PriceForCurrentLevel() const { return PriceOf(std::clamp(Level + 1, 0, MaxLevel)); }
    int RepairPrice() const { return PriceForCurrentLevel() / 2; }
    // Of what its button does now.
    int PriceForNextStep() const { return IsBroken ? RepairPrice() : PriceForNextLevel(); }
    bool IsFinished() const { return OnMaxLevel() && !IsBroken; }
    // An attack costs a level.
    void Break(std::string destroyerId) {
        DestroyerId = std::move(destroyerId);
        IsBroken = true;
        Level = std::max(Level - 1, -1);
    }

private:
    int PriceOf(int level) const { return int(float(Prices.at(level)) * PriceMultiplier); }
};
BOOST_DESCRIBE_STRUCT(BiomeElementUpgradeData, (), (Index, Level, MaxLevel, IsBroken, Prices, DestroyerId))

}
