#pragma once

#include "engine/reflection/Describe.hpp"
#include "features/plinko/rules/PlinkoTables.hpp"

#include <map>

namespace Features::Plinko {

struct PlinkoBonusConfiguration {
    // How hard it pushes the ball away.
    float PushPower = 1;
    // So many times fewer hits empty its charge, for each step of the bet.
    std::vector<int> CountCollisionsByPlayerMultiplier{1};
};
BOOST_DESCRIBE_STRUCT(PlinkoBonusConfiguration, (), (PushPower, CountCollisionsByPlayerMultiplier))

struct PlinkoConfig {
    static constexpr const char* FileName = "plinko/PlinkoConfig";

    std::map<PlinkoBoostType, PlinkoBonusConfiguration> Bonuses;
};
BOOST_DESCRIBE_STRUCT(PlinkoConfig, (), (Bonuses))

}
