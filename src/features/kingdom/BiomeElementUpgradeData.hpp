#pragma once

#include "engine/reflection/Describe.hpp"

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
    std::vector<int> Prices;
    // Who broke it; none while it stands.
    std::optional<std::string> DestroyerId;
};
BOOST_DESCRIBE_STRUCT(BiomeElementUpgradeData, (), (Index, Level, MaxLevel, IsBroken, Prices, DestroyerId))

}
