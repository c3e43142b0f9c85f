#pragma once

#include "engine/reflection/Describe.hpp"

namespace Features::Raids {

// What a bot has done to the player; stored by its number.
enum class BotsAttackType { None = 0, Robbery = 1, Attack = 2, Shield = 3, CoreLogic = 4 };
BOOST_DESCRIBE_ENUM(BotsAttackType, None, Robbery, Attack, Shield, CoreLogic)

}
