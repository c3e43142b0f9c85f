#pragma once

#include "engine/reflection/Describe.hpp"

#include <map>

namespace Features::Raids {

struct BotsAttackConfig {
    static constexpr const char* FileName = "raids/BotsAttack";

    // How likely, in percent, so many of an enemy's buildings are broken when the player comes.
    std::map<int, float> BuildingChances;
};
BOOST_DESCRIBE_STRUCT(BotsAttackConfig, (), (BuildingChances))

}
