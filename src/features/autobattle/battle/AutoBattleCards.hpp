#pragma once

#include "engine/reflection/Describe.hpp"

#include <cstdint>

namespace Features::AutoBattle {

enum class AutoBattleCardType { AttackOne = 0, AttackTwo = 1, Coin = 2 };
BOOST_DESCRIBE_ENUM(AutoBattleCardType, AttackOne, AttackTwo, Coin)

// Three equal cards; each has the number of its card.
enum class CombinationAttackCardsType { ThreeSingleSword = 0, ThreeDoubleSword = 1, ThreeCoins = 2 };
BOOST_DESCRIBE_ENUM(CombinationAttackCardsType, ThreeSingleSword, ThreeDoubleSword, ThreeCoins)

}
